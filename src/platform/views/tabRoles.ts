import type { AccessibilityRole } from 'react-native';
import { operatingSystem } from '../operatingSystem';

/** iPhones know a tab as a button in a bar of tabs; the others call it a tab. */
export const tabRoles: Record<'bar' | 'tab', AccessibilityRole> =
  operatingSystem === 'ios' ? { bar: 'tabbar', tab: 'button' } : { bar: 'tablist', tab: 'tab' };
