import { cloudProject } from './cloud/cloudProject';

/** The phone's own Firebase services need a project; calling them without one throws. */
export const hasFirebase = cloudProject().kind === 'cloud';
