// Loaded before everything else, and written so that an old Node understands it.
var oldest = require('../package.json').engines.node.replace('>=', '')
var needed = oldest.split('.').map(Number)
var version = process.versions.node.split('.').map(Number)
if (version[0] < needed[0] || (version[0] === needed[0] && version[1] < needed[1])) {
  console.error(`Zorvel Health needs Node ${oldest} or newer; this is Node ${version.join('.')}. Install a newer one.`)
  process.exit(1)
}
