// Runs before anything else, and in whatever Node there is: so it is written as one wrote twenty years ago.
// The packages' own builder is left out by npm under 21 and under 22 before 22.12: see "engines" in package.json.
var here = process.versions.node.split('.');
var major = +here[0];
var minor = +here[1];
if (major < 20 || major === 21 || (major === 20 && minor < 19) || (major === 22 && minor < 12)) {
  console.error('Tarnwick needs Node 20.19 or a newer 20, or 22.12 or newer, and this is ' + process.versions.node);
  process.exit(1);
}
