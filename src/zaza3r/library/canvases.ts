/**
 * The canvases of a scene, and their memory. Each comes with a function that paints it again. So a scene that has been hidden
 * for a while can free its memory, also on the graphics card, and restore everything when it is shown.
 */
import { CanvasTexture, InstancedMesh, type Material, type Object3D, type Scene, SRGBColorSpace, Texture } from 'three';

export type Pen = CanvasRenderingContext2D;

export const newCanvas = (width: number, height: number): HTMLCanvasElement =>
  Object.assign(document.createElement('canvas'), { width, height });

/** Stores `paint` with a texture. It fills the empty canvas again after `releaseMemory`. */
export function repaintedBy<T extends Texture>(texture: T, paint: () => void): T {
  texture.userData.paint = paint;
  return texture;
}

/** A texture drawn on a canvas. A canvas has sRGB colours; if the texture did not say so, they would look pale. */
export function canvasTexture(width: number, height: number, draw: (pen: Pen) => void): CanvasTexture {
  const canvas = newCanvas(width, height);
  const paint = (): void => {
    Object.assign(canvas, { width, height });
    draw(canvas.getContext('2d') as Pen);
  };
  paint();
  return repaintedBy(Object.assign(new CanvasTexture(canvas), { colorSpace: SRGBColorSpace }), paint);
}

/** Frees a scene's memory on the graphics card and its canvases. The scene must not be drawn before `restoreMemory`. */
export function releaseMemory(scene: Scene): void {
  for (const texture of texturesOf(scene)) {
    texture.dispose();
    if (texture.userData.paint) Object.assign(texture.image as object, { width: 1, height: 1 });
  }
  scene.traverse(object => {
    const { geometry } = object as Object3D & { geometry?: { dispose(): void } };
    geometry?.dispose();
    if (object instanceof InstancedMesh) object.dispose();
  });
}

/** Paints the canvases again. All else returns to the graphics card with the next frame. */
export function restoreMemory(scene: Scene): void {
  for (const texture of texturesOf(scene)) {
    if (!texture.userData.paint) continue;
    texture.userData.paint();
    texture.needsUpdate = true;
  }
}

/** All textures of a scene's background and materials, including those in shader uniforms. */
function texturesOf(scene: Scene): Set<Texture> {
  const found = new Set<Texture>();
  const take = (value: unknown): void => void (value instanceof Texture && found.add(value));
  take(scene.background);
  scene.traverse(object => {
    const { material = [] } = object as Object3D & { material?: Material | Material[] };
    for (const one of [material].flat() as (Material & { uniforms?: Record<string, { value: unknown }> })[]) {
      Object.values(one).forEach(take);
      for (const { value } of Object.values(one.uniforms ?? {})) take(value);
    }
  });
  return found;
}
