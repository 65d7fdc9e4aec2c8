const { readFileSync } = require('node:fs');

// A file that the app reads as a whole. In Node its address holds everything that is in it.
const addressOf = (file) => `data:;base64,${readFileSync(file, 'base64')}`;

module.exports = {
  addressOf,
  process: (_source, file) => ({
    code: `module.exports = ${JSON.stringify(addressOf(file))};`,
  }),
};
