import type { FirebaseApp } from 'firebase/app';
import type { Firestore, FirestoreSettings } from 'firebase/firestore';

// The package's types leave this out: only it opens a second client of the same database.
declare module 'firebase/app' {
  export function _getProvider(
    app: FirebaseApp,
    name: 'firestore',
  ): { initialize(settings: { options: FirestoreSettings }): Firestore };
}
