import { CatchService } from './CatchService';

/** Catches: single ones, those of a user or of a water, and the best of the week and month. */
export class CatchTask extends CatchService {}
