const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser's SQLite and the map data file ship as plain files.
config.resolver.assetExts.push('wasm', 'sqlite3');

// A build's values become part of the code: another build must not find them in the cache.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra);

module.exports = config;
