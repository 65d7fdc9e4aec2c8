/** Phones have the app's faces built in. */
export async function loadFonts(): Promise<void> {}
