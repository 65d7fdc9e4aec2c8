import type { CSSProperties, ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { NotificationTray } from '../web/notificationTray';
import { isFramed, screenHeight, screenWidth } from './screen';

const TABLE: CSSProperties = {
  position: 'fixed',
  inset: 0,
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  background: 'linear-gradient(160deg, #edf7ff, #c1e0f9)',
};

const WINDOW: CSSProperties = { width: '100%', height: '100%' };

const SCREEN: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  position: 'relative',
  // Never scrolled, not even by the browser itself to show what has the focus.
  overflow: 'clip',
  // What is fixed to the screen is fixed to this one.
  contain: 'layout paint',
  background: '#ffffff',
  // As on phones, a long press or a double tap marks no text.
  userSelect: 'none',
};

const PHONE: CSSProperties = {
  borderRadius: 36,
  boxShadow: '0 0 0 10px #061c33, 0 24px 60px rgb(6 28 51 / 35%)',
};

// Browsers take a swipe that nothing follows as "back": a half-filled form would be gone.
document.documentElement.style.overscrollBehavior = 'none';

/** Shows the app as wide as a phone, also where the window is wider. */
export function PhoneFrame({ children }: { children: ReactNode }) {
  // Drawn again for a window of another size. With other elements the app would begin anew.
  useWindowDimensions();
  const phone = { ...PHONE, width: screenWidth(), height: screenHeight() };
  const [around, size] = isFramed() ? [TABLE, phone] : [WINDOW, WINDOW];
  return (
    <div style={around}>
      <div style={{ ...SCREEN, ...size }}>
        {children}
        <NotificationTray />
      </div>
    </div>
  );
}
