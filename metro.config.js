const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser's SQLite and the map data file ship as plain files.
config.resolver.assetExts.push('wasm', 'sqlite3');

// A build's values become part of the code: another build must not find them in the cache.
const VALUES = /^(LUMARO|FIREBASE|GOOGLE_MAPS|LOCAL_BACKEND)_/;
const values = Object.entries(process.env).filter(([name]) => VALUES.test(name));
config.cacheVersion = JSON.stringify(values.sort());

module.exports = config;
