import {
  browserLocalPersistence,
  indexedDBLocalPersistence,
  type Persistence,
} from 'firebase/auth';

/** Where the signed-in account is kept between launches. */
export function signInStorage(): Persistence[] {
  return [indexedDBLocalPersistence, browserLocalPersistence];
}
