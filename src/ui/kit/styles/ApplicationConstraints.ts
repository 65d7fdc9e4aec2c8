import { hairline, screenWidth } from '@/platform/views/screen';

/** Heights, spacings and sizes that the views share, in layout units. */
export const ApplicationConstraints = {
  navigationBarHeight: () => 50,
  tabBarViewHeight: () => 56,

  constant: {
    x0: 0,
    x1: 1,
    x2: 2,
    x3: 3,
    x4: 4,
    x6: 6,
    x8: 8,
    x10: 10,
    x12: 12,
    x16: 16,
    x18: 18,
    x20: 20,
    x24: 24,
    x25: 25,
    x32: 32,
    x40: 40,
    x44: 44,
    x48: 48,
    x50: 50,
    x64: 64,
    x68: 68,
    x72: 72,
    x80: 80,
    x88: 88,
    x100: 100,
    x120: 120,
    x176: 176,
    x200: 200,
    /** The thinnest line that the display shows. */
    xHairline: hairline(),
    /** As it was when the app started. */
    xScreenWidth: screenWidth(),
  },

  /** Sizes relative to the parent. */
  multiplier: {
    x162: '162%',
    x150: '150%',
    x125: '125%',
    x100: '100%',
    x75: '75%',
    x62: '62%',
    x50: '50%',
    x45: '45%',
    x38: '38%',
    x25: '25%',
    xAuto: 'auto',
  } as const,
};
