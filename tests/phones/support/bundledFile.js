const path = require('node:path');

/** A picture as the bundler gives it to phones: a number, behind which its file is known. */
module.exports = {
  process(_source, file) {
    const asset = {
      name: path.parse(file).name,
      type: path.extname(file).slice(1),
      httpServerLocation: '/assets',
      scales: [1],
      width: 24,
      height: 24,
    };
    const registry = "require('react-native/asset-registry')";
    return { code: `module.exports = ${registry}.registerAsset(${JSON.stringify(asset)});` };
  },
};
