/** What the screens ask of the 3D side. Loaded when 3D is first asked for. */
import '../zaza3r/scenes.css';

export { attach3dChrome } from '../zaza3r/chrome/link-bar';
export { attach3dParts } from '../zaza3r/chrome/parts-drawer';
export { zaza3rAvailable } from '../zaza3r/core';
export { scenes } from './scenes';
