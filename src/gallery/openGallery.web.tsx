import { registerRootComponent } from 'expo';
import { loadFonts } from '@/platform/fonts';

/**
 * `/?gallery` shows the app's views in all their states, and `/?gallery=buttons` one page of them,
 * in place of the app.
 */
export function openGallery(): boolean {
  const section = new URLSearchParams(location.search).get('gallery');
  if (section === null) return false;
  void showGallery(section);
  return true;
}

async function showGallery(section: string) {
  // Loaded apart: the app itself doesn't carry it.
  const [{ Gallery }] = await Promise.all([import('./Gallery'), loadFonts()]);
  registerRootComponent(() => <Gallery firstSection={section} />);
}
