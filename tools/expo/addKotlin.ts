import { AndroidConfig } from 'expo/config-plugins';

const { addImports, appendContentsInsideDeclarationBlock } = AndroidConfig.CodeMod;

/** At the end of each block. What a project that was generated before has already, it keeps. */
export function addKotlin(
  file: string,
  imports: string[],
  code: { [declaration: string]: string },
): string {
  return Object.entries(code).reduce(
    (added, [declaration, piece]) =>
      added.includes(piece)
        ? added
        : appendContentsInsideDeclarationBlock(added, declaration, piece),
    addImports(file, imports, false),
  );
}
