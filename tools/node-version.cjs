// Runs before anything else, in any version of Node, so it uses only old syntax.
// Under Node 21, and 22 before 22.12, npm leaves out the builder: see "engines" in package.json.
var here = process.versions.node.split('.');
var major = +here[0];
var minor = +here[1];
if (major < 20 || major === 21 || (major === 20 && minor < 19) || (major === 22 && minor < 12)) {
  console.error('Tarnwick needs Node 20.19 or a newer 20, or 22.12 or newer, and this is ' + process.versions.node);
  process.exit(1);
}
