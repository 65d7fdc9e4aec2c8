import { ApplicationConstraints } from './ApplicationConstraints';
import { colors } from './colors';

const { constant } = ApplicationConstraints;

/** How a button looks that is not the main one. */
export const outlinedButton = {
  backgroundColor: colors.white,
  borderColor: colors.primaryDarker,
  borderWidth: constant.x1,
  borderRadius: constant.x8,
  activityIndicatorColor: colors.primaryDarker,
};

/** For one that is only as wide as its title. */
export const narrowOutlinedButton = {
  ...outlinedButton,
  contentMarginStart: constant.x16,
  contentMarginEnd: constant.x16,
};
