const path = require('node:path');

// Pictures and fonts are their file's name.
module.exports = {
  process: (_source, file) => ({
    code: `module.exports = ${JSON.stringify(path.basename(file))};`,
  }),
};
