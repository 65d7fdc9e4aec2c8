import type { ReactElement } from 'react';
import { SeparatorCell } from './SeparatorCell';

/** A row of a list, and the hairline below it. */
export function UnderlinedRow({ children }: { children: ReactElement }) {
  return (
    <>
      {children}
      <SeparatorCell />
    </>
  );
}
