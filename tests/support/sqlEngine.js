const { addressOf } = require('./shippedFile');

// Jest takes every .wasm file for an ES module, so this one stands in its place.
module.exports = addressOf(require.resolve('sql.js').replace(/\.js$/, '.wasm'));
