import AsyncStorage from '@react-native-async-storage/async-storage';
import { type Persistence, getReactNativePersistence } from 'firebase/auth';

/** Where the signed-in account is kept between launches. */
export function signInStorage(): Persistence[] {
  return [getReactNativePersistence(AsyncStorage)];
}
