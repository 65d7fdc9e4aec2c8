import { AppState } from 'react-native';
import type { Stop } from './stop.types';

/** Tells when the app comes back into view, and when it goes. */
export function observeAppInView(onChange: (isInView: boolean) => void): Stop {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') onChange(true);
    else if (state === 'background') onChange(false);
  });
  return () => subscription.remove();
}
