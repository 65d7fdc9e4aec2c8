/** The file of a picture, from its name in the style table: `backArrowIcon` is "back_arrow_icon". */
export function pictureFile(name: string): string {
  const words = name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);
  if (/_logo_text_icon$|_badge(_disabled)?_icon$/.test(words) && !SINGLE_BADGES.has(name)) {
    return words.replace(/_icon$/, '');
  }
  return /^(small|large)_(bronze|silver|gold|gray)_/.test(words)
    ? words.replace(/_icon$/, '_badge')
    : words;
}

/** Plain icons that show a badge. */
const SINGLE_BADGES = new Set(['verifiedBadgeIcon', 'smallBadgeIcon']);
