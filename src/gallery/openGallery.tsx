/** The gallery is a page of the browser version alone. */
export function openGallery(): boolean {
  return false;
}
