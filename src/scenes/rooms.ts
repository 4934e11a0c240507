/** Everything that the screens use of the 3D code. It is loaded when a screen first needs 3D. */
import '../zaza3r/scenes.css';

export { attach3dChrome } from '../zaza3r/chrome/link-bar';
export { attach3dParts } from '../zaza3r/chrome/parts-drawer';
export { zaza3rAvailable } from '../zaza3r/render-engine';
export { scenes } from './scenes';
