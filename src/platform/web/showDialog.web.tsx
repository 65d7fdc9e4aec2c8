import type { ReactNode } from 'react';
import { createRoot } from 'react-dom/client';

const STYLE = {
  border: 'none',
  borderRadius: '20px',
  padding: '0',
  maxWidth: 'calc(100% - 16px)',
  // Darkens the page around the dialog.
  boxShadow: '0 0 0 200vmax rgb(6 28 51 / 45%)',
};

export type Answer<Value> = (value: Value | null) => void;

/**
 * Shows what a phone's system would show, above the app. The promise gives what was answered, or
 * null when the user turned back.
 */
export function showDialog<Value>(
  label: string,
  content: (answer: Answer<Value>) => ReactNode,
): Promise<Value | null> {
  return new Promise((resolve) => {
    const dialog = document.createElement('dialog');
    dialog.setAttribute('aria-label', label);
    Object.assign(dialog.style, STYLE);
    const root = createRoot(dialog);
    const answer: Answer<Value> = (value) => {
      resolve(value);
      dialog.close();
      root.unmount();
      dialog.remove();
    };
    dialog.addEventListener('cancel', (event) => {
      event.preventDefault();
      answer(null);
    });
    dialog.addEventListener('click', ({ target }) => {
      if (target === dialog) answer(null);
    });
    document.body.append(dialog);
    root.render(content(answer));
    dialog.showModal();
  });
}
