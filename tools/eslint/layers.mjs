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
  ['src/gallery'],
];

const FOLDERS = LAYERS.flatMap((folders, layer) =>
  folders.map((folder) => ({ folder, layer })),
).sort((a, b) => b.folder.length - a.folder.length);

function layerOf(file) {
  return FOLDERS.find(({ folder }) => file === folder || file.startsWith(`${folder}/`));
}

function featureOf(file) {
  return /^src\/scenes\/([^/]+)\//.exec(file)?.[1];
}

function importedFile(source, importer) {
  if (source.startsWith('@/')) return `src/${source.slice(2)}`;
  if (source.startsWith('.')) return path.posix.join(path.posix.dirname(importer), source);
  return null;
}

function isOfTypes({ importKind, exportKind, specifiers = [] }) {
  if (importKind === 'type' || exportKind === 'type') return true;
  return specifiers.length > 0 && specifiers.every((one) => one.importKind === 'type');
}

/**
 * Imports point downwards only; types may come from any layer. One feature of `src/scenes/` knows
 * nothing of another, and the shared folder nothing of any.
 */
export const layersRule = {
  meta: {
    type: 'problem',
    schema: [],
    messages: {
      upwards: '{{from}} must not import from {{to}}, a layer above it.',
      sideways: '"{{from}}" must not import from "{{to}}": share it in src/scenes/shared/.',
    },
  },
  create(context) {
    const importer = path.relative(context.cwd, context.filename).split(path.sep).join('/');
    const from = layerOf(importer);
    if (!from) return {};
    const feature = featureOf(importer);
    const check = (node) => {
      const target = node.source && importedFile(String(node.source.value), importer);
      if (!target) return;
      const otherFeature = featureOf(target);
      if (feature && otherFeature && ![feature, 'shared'].includes(otherFeature)) {
        const data = { from: feature, to: otherFeature };
        context.report({ node, messageId: 'sideways', data });
      }
      const to = layerOf(target);
      if (to && to.layer > from.layer && !isOfTypes(node)) {
        context.report({ node, messageId: 'upwards', data: { from: from.folder, to: to.folder } });
      }
    };
    return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check };
  },
};
