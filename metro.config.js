const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser's SQLite and the map data file ship as plain files.
config.resolver.assetExts.push('wasm', 'sqlite3');

module.exports = config;
