/** The texts that a message carries; null when it carries nothing, which may also be an empty map. */
export function messageData(
  data: Record<string, unknown> | undefined,
): Record<string, string> | null {
  const entries = Object.entries(data ?? {});
  const isText = (entry: [string, unknown]): entry is [string, string] =>
    typeof entry[1] === 'string';
  return entries.length > 0 ? Object.fromEntries(entries.filter(isText)) : null;
}
