import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';

const { x16, xHairline } = ApplicationConstraints.constant;

/** For the group that a page opens with: it stands right below the bar, without a line between. */
export const belowBar = { marginTop: -x16 - xHairline };
