// Runs before anything else, and in whatever Node there is: so it is written as one wrote twenty years ago.
var least = /(\d+)\.(\d+)/.exec(require('../package.json').engines.node);
var here = process.versions.node.split('.');
if (+here[0] < +least[1] || (+here[0] === +least[1] && +here[1] < +least[2])) {
  console.error('She needs Node ' + least[0] + ' or newer, and this is ' + process.versions.node);
  process.exit(1);
}
