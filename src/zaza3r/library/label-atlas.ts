/** Texts that float in a 3D view: one canvas for all labels of a scene, each label a sprite that shows its own cell. */
import {
  BufferGeometry,
  CanvasTexture,
  Float32BufferAttribute,
  LinearFilter,
  LinearMipmapLinearFilter,
  Sprite,
  SpriteMaterial,
  SRGBColorSpace,
  type Texture,
} from 'three';
import { newCanvas, type Pen, repaintedBy } from './canvases';

interface LabelOptions {
  fontPx?: number;
  /** A dark outline under the text. */
  halo?: boolean;
  /** A dark plate behind the text, as wide as the text, which is set in the font of the page. */
  ground?: boolean;
  color?: string;
  /** Mipmaps, for labels that are seen from afar. Width and height of the canvas must then be powers of two. */
  mips?: boolean;
}

const MARGIN = 10; // px that a text leaves free in its cell
const HALO = 'rgba(4, 8, 14, 0.97)';
const GROUND = 'rgba(12, 20, 33, 0.82)';
/** Share of its size by which a text in the page's font has to move down: the font leaves room for Burmese below. */
export const FONT_DROP = 0.08;
/** Font of the page. */
export const PAGE_FONT = "'Noto Sans Myanmar', system-ui, sans-serif";

export class LabelAtlas {
  readonly cols: number;
  readonly rows: number;
  readonly cw: number;
  readonly ch: number;
  readonly fontPx: number;
  readonly halo: boolean;
  readonly ground: boolean;
  readonly color: string;
  readonly canvas: HTMLCanvasElement;
  readonly tex: Texture;
  readonly mat: SpriteMaterial;
  private readonly pen: Pen;
  private readonly texts: string[] = [];

  constructor(cols = 4, rows = 16, cellW = 256, cellH = 48, options: LabelOptions = {}) {
    this.cols = cols;
    this.rows = rows;
    this.cw = cellW;
    this.ch = cellH;
    this.fontPx = options.fontPx || 26;
    this.halo = options.halo ?? false;
    this.ground = options.ground ?? false;
    this.color = options.color ?? '#eaf1fb';
    const size = { width: cols * cellW, height: rows * cellH };
    this.canvas = newCanvas(size.width, size.height);
    this.pen = this.canvas.getContext('2d') as Pen;
    this.tex = Object.assign(new CanvasTexture(this.canvas), {
      colorSpace: SRGBColorSpace,
      generateMipmaps: options.mips ?? false,
      minFilter: options.mips ? LinearMipmapLinearFilter : LinearFilter,
    });
    repaintedBy(this.tex, () => {
      Object.assign(this.canvas, size);
      this.texts.forEach((text, i) => this.write(text, i));
    });
    this.mat = new SpriteMaterial({ map: this.tex, transparent: true, depthTest: false, depthWrite: false });
  }

  /** Creates a label. Its cell is `scale` metres wide. */
  make(text: string, scale = 3): Sprite {
    const { cols, rows, cw, ch } = this;
    const i = this.texts.push(text) - 1;
    if (i >= cols * rows) console.warn('[zaza3r] label atlas full');
    const width = this.write(text, i);
    this.tex.needsUpdate = true;

    const [u, v] = [(i % cols) / cols, 1 - (Math.floor(i / cols) + 1) / rows];
    const sprite = new Sprite(this.mat);
    sprite.geometry = cell(u, v, 1 / cols, 1 / rows);
    sprite.userData.uv = [u, v, 1 / cols, 1 / rows];
    sprite.userData.width = width;
    sprite.scale.set(scale, (scale * ch) / cw, 1);
    return sprite;
  }

  /** Width of a label's text with the plate, in pixels of the canvas. */
  widthOf({ userData }: Sprite): number {
    return userData.width;
  }

  /** Writes a text into its cell and returns its width in px. */
  private write(text: string, i: number): number {
    const { pen, cols, cw, ch, fontPx, ground } = this;
    const [x, y] = [(i % cols) * cw, Math.floor(i / cols) * ch];
    pen.clearRect(x, y, cw, ch);
    pen.font = ground ? `600 ${fontPx}px ${PAGE_FONT}` : `bold ${fontPx}px Consolas, monospace`;
    pen.textAlign = 'center';
    pen.textBaseline = 'middle';
    const beside = ground ? fontPx / 2 : 0;
    const room = cw - MARGIN - beside;
    const middle = [x + cw / 2, y + ch / 2 + (ground ? FONT_DROP * fontPx : 0), room] as const;
    const width = Math.min(room, pen.measureText(text).width) + beside;
    if (ground) {
      const high = 1.5 * fontPx;
      pen.fillStyle = GROUND;
      pen.beginPath();
      pen.roundRect(x + (cw - width) / 2, y + (ch - high) / 2, width, high, fontPx / 5);
      pen.fill();
    }
    if (this.halo) {
      Object.assign(pen, {
        lineJoin: 'round',
        miterLimit: 2,
        strokeStyle: HALO,
        lineWidth: Math.max(6, 0.38 * fontPx),
      });
      pen.strokeText(text, ...middle);
    }
    pen.fillStyle = this.color;
    pen.fillText(text, ...middle);
    return width;
  }
}

/** Geometry of a sprite that shows one cell of the canvas, so that all labels can share a texture. */
function cell(u: number, v: number, w: number, h: number): BufferGeometry {
  return new BufferGeometry()
    .setIndex([0, 1, 2, 0, 2, 3])
    .setAttribute('position', new Float32BufferAttribute([-0.5, -0.5, 0, 0.5, -0.5, 0, 0.5, 0.5, 0, -0.5, 0.5, 0], 3))
    .setAttribute('uv', new Float32BufferAttribute([u, v, u + w, v, u + w, v + h, u, v + h], 2));
}
