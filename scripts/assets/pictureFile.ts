const LEVEL_BADGE = /^(small|large)_(bronze|silver|gold|gray)_/;
const WITHOUT_LAST_WORD = /_logo_text_icon$|^(invite|add)_.*_badge_/;

/** The file of a picture, from its name in the style table: `backArrowIcon` is "back_arrow_icon". */
export function pictureFile(name: string): string {
  const words = name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);
  if (LEVEL_BADGE.test(words)) return words.replace(/_icon$/, '_badge');
  if (WITHOUT_LAST_WORD.test(words)) return words.replace(/_icon$/, '');
  return words;
}
