import { createContext } from 'react';

/** Whether the tab that a view belongs to is the selected one. */
export const TabShown = createContext(true);
