import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** How a screen comes over the others. */
export type Presentation = NonNullable<NativeStackNavigationOptions['presentation']>;
