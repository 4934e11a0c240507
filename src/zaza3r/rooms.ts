/** What the screens ask of the 3D side. Loaded when 3D is first asked for. */
import '../styles/scenes.css';

export { attach3dChrome } from './chrome/link-bar';
export { attach3dParts } from './chrome/parts-drawer';
export { zaza3rAvailable } from './core';
export { scenes } from './scenes';
