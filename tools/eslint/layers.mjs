import path from 'node:path';

/** From the lowest layer to the highest. The longest folder that fits names a file's layer. */
const LAYERS = [
  ['src/platform'],
  ['src/core', 'src/localization', 'src/ui/kit/styles', 'src/resources'],
  ['src/data/models'],
  ['src/data/services', 'src/data/local'],
  ['src/core/managers', 'src/core/tasks', 'src/navigation'],
  ['src/ui/kit'],
  ['src/ui/shared'],
  ['src/scenes'],
  ['src/navigation/shell'],
  ['src/core/start'],
];

const FOLDERS = LAYERS.flatMap((folders, layer) =>
  folders.map((folder) => ({ folder, layer })),
).sort((a, b) => b.folder.length - a.folder.length);

export function layerOf(file) {
  return FOLDERS.find(({ folder }) => file === folder || file.startsWith(`${folder}/`));
}

function importedFile(source, importer) {
  if (source.startsWith('@/')) return `src/${source.slice(2)}`;
  if (source.startsWith('.')) return path.posix.join(path.posix.dirname(importer), source);
  return null;
}

/** Imports point downwards only; types may come from anywhere. */
export const layersRule = {
  meta: {
    type: 'problem',
    schema: [],
    messages: { upwards: '{{from}} must not import from {{to}}, a layer above it.' },
  },
  create(context) {
    const importer = path.relative(context.cwd, context.filename).split(path.sep).join('/');
    const from = layerOf(importer);
    if (!from) return {};
    const check = (node) => {
      if (!node.source || node.importKind === 'type' || node.exportKind === 'type') return;
      const named = node.specifiers ?? [];
      if (named.length > 0 && named.every((one) => one.importKind === 'type')) return;
      const target = importedFile(String(node.source.value), importer);
      const to = target && layerOf(target);
      if (to && to.layer > from.layer) {
        context.report({ node, messageId: 'upwards', data: { from: from.folder, to: to.folder } });
      }
    };
    return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check };
  },
};
