import { createContext } from 'react';

/** Keeps the pages around a view where they are, or lets them go. */
export const PageHoldContext = createContext<(isHeld: boolean) => void>(() => {});
