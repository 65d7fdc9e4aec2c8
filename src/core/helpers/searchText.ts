type Text = string | null | undefined;

/** Without accents and capitals: "Știucă" reads as "stiuca". */
function fold(text: string): string {
  return text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();
}

export function splitWords(text: Text): string[] {
  return text ? (fold(text).match(/[a-z0-9]+/g) ?? []) : [];
}

export function isTextIncludedInSource(text: Text, source: Text): boolean {
  return text != null && source != null && fold(source).includes(fold(text));
}

export function isTextIncludedInSources(
  text: Text,
  sources: readonly Text[] | null | undefined,
): boolean {
  return sources?.some((source) => isTextIncludedInSource(text, source)) ?? false;
}
