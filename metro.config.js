// Lets this file import others written in TypeScript.
require('tsx/cjs');
const { getDefaultConfig } = require('expo/metro-config');
const { valuesInCode } = require('./tools/expo/buildValues');

const config = getDefaultConfig(__dirname);

// The browser's SQLite and the map data file ship as plain files.
config.resolver.assetExts.push('wasm', 'sqlite3');

// A build must not find the code of another one in the cache.
config.cacheVersion = valuesInCode(process.env);

module.exports = config;
