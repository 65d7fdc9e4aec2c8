import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import type { Stop } from './stop.types';

/** Phones have a key for the way back, and the stack knows it. */
export function followStack(_stack: NavigationContainerRef<ParamListBase>): Stop {
  return () => {};
}
