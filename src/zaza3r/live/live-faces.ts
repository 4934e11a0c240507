/** Instrument faces that change: one canvas and one mesh for all of a room, painted and uploaded only when a digit does. */
import {
  BufferGeometry,
  CanvasTexture,
  Float32BufferAttribute,
  LinearFilter,
  type Matrix4,
  Mesh,
  MeshBasicMaterial,
  SRGBColorSpace,
  Vector3,
} from 'three';
import type { Simulation } from '../../core/simulation';
import { matrix } from '../library/solids';
import type { LiveFace } from './live-spec';

const WIDTH = 512; // px
const GAP = 2; // px

interface Cell {
  readonly face: LiveFace;
  readonly x: number;
  readonly y: number;
  last: string | null;
}

export class LiveFaces {
  readonly mesh: Mesh;
  private readonly cells: readonly Cell[];
  private readonly pen: CanvasRenderingContext2D;
  private readonly texture: CanvasTexture;

  constructor(faces: readonly LiveFace[]) {
    const { cells, height } = pack(faces);
    this.cells = cells;
    const canvas = Object.assign(document.createElement('canvas'), { width: WIDTH, height });
    this.pen = canvas.getContext('2d') as CanvasRenderingContext2D;
    this.texture = Object.assign(new CanvasTexture(canvas), {
      colorSpace: SRGBColorSpace,
      minFilter: LinearFilter,
      generateMipmaps: false,
    });
    this.mesh = new Mesh(quads(cells, height), new MeshBasicMaterial({ map: this.texture }));
    this.mesh.userData.noShade = true;
  }

  /** What the faces print now; equal texts are equal faces. */
  sign(ship: Simulation): string {
    return this.cells.map(({ face }) => face.sign(ship)).join('~');
  }

  /** Paints the faces that have changed, and uploads once. */
  show(ship: Simulation): void {
    for (const cell of this.cells) {
      const sign = cell.face.sign(ship);
      if (sign === cell.last) continue;
      cell.last = sign;
      this.paint(cell, ship);
      this.texture.needsUpdate = true;
    }
  }

  private paint({ face: { px, paint }, x, y }: Cell, ship: Simulation): void {
    const { pen } = this;
    const [w, h] = px;
    pen.save();
    pen.translate(x, y);
    pen.beginPath();
    pen.rect(0, 0, w, h);
    pen.clip();
    pen.clearRect(0, 0, w, h);
    paint(pen, w, h, ship);
    pen.restore();
  }
}

/** Faces stand on shelves, in their order. */
export function pack(faces: readonly LiveFace[]): { cells: Cell[]; height: number } {
  let [x, y, shelf] = [0, 0, 0];
  const cells = faces.map((face): Cell => {
    const [w, h] = face.px;
    if (x + w > WIDTH) [x, y, shelf] = [0, y + shelf + GAP, 0];
    const cell = { face, x, y, last: null };
    x += w + GAP;
    shelf = Math.max(shelf, h);
    return cell;
  });
  return { cells, height: Math.max(64, y + shelf) };
}

function quads(cells: readonly Cell[], height: number): BufferGeometry {
  const at: number[] = [];
  const uv: number[] = [];
  const order: number[] = [];
  const corner = new Vector3();
  cells.forEach(({ face: { at: place, turn, size, px }, x, y }, i) => {
    const stands: Matrix4 = matrix(place, turn);
    for (const [a, b] of [
      [0, 0],
      [1, 0],
      [1, 1],
      [0, 1],
    ]) {
      corner.set((a - 0.5) * size[0], (b - 0.5) * size[1], 0).applyMatrix4(stands);
      at.push(corner.x, corner.y, corner.z);
      uv.push((x + 0.5 + a * (px[0] - 1)) / WIDTH, 1 - (y + px[1] - 0.5 - b * (px[1] - 1)) / height);
    }
    order.push(...[0, 1, 2, 0, 2, 3].map(k => 4 * i + k));
  });
  return new BufferGeometry()
    .setIndex(order)
    .setAttribute('position', new Float32BufferAttribute(at, 3))
    .setAttribute('uv', new Float32BufferAttribute(uv, 2));
}
