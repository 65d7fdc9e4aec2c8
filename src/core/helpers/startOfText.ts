/** What belongs to the character before it: half a pair, an accent, a joiner, a skin tone. */
const CONTINUATION = /^(?:[\uDC00-\uDFFF\u0300-\u036F\u200D\uFE0F]|\uD83C[\uDFFB-\uDFFF])/;
const JOINER = '\u200D';

/** The first characters of a text, as many as fit. None of them is cut in two. */
export function startOfText(text: string, count: number): string {
  let end = count;
  while (end > 0 && (CONTINUATION.test(text.slice(end, end + 2)) || text[end - 1] === JOINER)) {
    end -= 1;
  }
  return text.slice(0, end);
}
