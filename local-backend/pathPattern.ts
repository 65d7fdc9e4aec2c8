/** The names in braces of a pattern such as "users/{user}/followers/{follower}". */
type Names<Pattern extends string> = Pattern extends `${string}{${infer Name}}${infer Rest}`
  ? Name | Names<Rest>
  : never;

export type PathIds<Pattern extends string> = { [name in Names<Pattern>]: string };

/** The collections on the way to a document: "users/followers" for the pattern above. */
export function collectionsOf(path: string): string {
  return path
    .split('/')
    .filter((_, index) => index % 2 === 0)
    .join('/');
}

/** The ids in a path that has the pattern's collections, by the pattern's names. */
export function idsIn<Pattern extends string>(pattern: Pattern, path: string): PathIds<Pattern>;
export function idsIn(pattern: string, path: string): Record<string, string> {
  const parts = path.split('/');
  const names = pattern.split('/').map((name) => name.slice(1, -1));
  return Object.fromEntries(
    names.flatMap((name, index) => (index % 2 === 1 ? [[name, parts[index] ?? '']] : [])),
  );
}
