/**
 * The names of a study's parts, each with a short note and a thin line to its part. They are text of the page, over the
 * picture. While the camera moves only the lines follow; once it rests the names are laid out again. A part out of sight has no
 * name.
 */
import { type Box3, type PerspectiveCamera, Raycaster, type Scene, Vector2, Vector3 } from 'three';
import { language, translated } from '../../base/language';
import type { ScreenArea } from '../callout-layout';
import { makeElement } from '../element';
import { firstHitIn } from '../library/first-hit';
import {
  assignPlaces,
  crossedPlace,
  NAME_HEIGHT,
  NAME_WIDTH,
  type NamePlace,
  type Point,
  possiblePlaces,
} from './name-layout';
import type { NamedPoint } from './study-spec';

const SVG = 'http://www.w3.org/2000/svg';
const STILL = 6; // steps without motion before the names are laid out again
const MOVED = 1e-3; // m
const IN_FRONT = 0.12; // m; what is this close to a part does not hide it
const MARGIN = 6; // px from the toolbars
const TOOLBARS =
  '.s3d-chrome-row, .s3d-studyhdr, .s3d-bar-wrap, .e3d-views, .s3d-parts, .fo3d-card, .s3d-pill, .fo3d-hint';

interface Label {
  readonly part: NamedPoint;
  readonly node: HTMLElement;
  readonly line: SVGPathElement;
  readonly dot: SVGCircleElement;
  place?: NamePlace;
}

interface NamesView {
  readonly scene: Scene;
  readonly camera: PerspectiveCamera;
  /** Boxes that names must not cover. */
  boxes(): readonly Box3[];
  /** The areas of the picture that signs cover, px. */
  signs(): readonly ScreenArea[];
  placeOf(part: NamedPoint): Vector3;
}

export class StudyNames {
  private readonly view: NamesView;
  private readonly layer = makeElement('div', 'study-names');
  private readonly lines = document.createElementNS(SVG, 'svg');
  private labels: Label[] = [];
  private readonly seenFrom = new Vector3();
  private still = 0; // steps without motion; negative once the names are laid out
  private size = '';
  private wide = NAME_WIDTH; // px, width of the longest name
  private boxes: readonly Box3[] = [];
  private shownLanguage = language.now;

  constructor(view: NamesView) {
    this.view = view;
    this.layer.append(this.lines);
  }

  mount(container: HTMLElement): void {
    container.append(this.layer);
    this.still = 0;
  }
  unmount(): void {
    this.layer.remove();
  }

  /** Shows the names of these parts, the emphasised one highlighted. */
  show(parts: readonly NamedPoint[], emphasised?: NamedPoint): void {
    for (const { node, line, dot } of this.labels) for (const gone of [node, line, dot]) gone.remove();
    this.labels = parts.map(part => {
      const look = part === emphasised ? 'study-name out chosen' : 'study-name out'; // hidden until it has a place
      const node = makeElement(
        'div',
        look,
        makeElement('b', '', part.tag),
        makeElement('span', '', translated(part.note)),
      );
      const [line, dot] = [document.createElementNS(SVG, 'path'), document.createElementNS(SVG, 'circle')];
      dot.setAttribute('r', '4');
      dot.style.display = 'none';
      this.lines.append(line, dot);
      this.layer.append(node);
      return { part, node, line, dot };
    });
    this.still = 0;
  }

  /** Lays the names out again once the camera rests. True while that is still to come. */
  update(): boolean {
    const { camera } = this.view;
    if (this.shownLanguage !== language.now) {
      this.shownLanguage = language.now;
      for (const { node, part } of this.labels) node.lastElementChild!.textContent = translated(part.note);
      this.still = 0;
    }
    const size = `${this.layer.clientWidth} × ${this.layer.clientHeight}`;
    if (camera.position.distanceTo(this.seenFrom) > MOVED || size !== this.size) {
      this.size = size;
      this.seenFrom.copy(camera.position);
      this.still = 0;
      return true;
    }
    if (this.still < 0) return false;
    if (++this.still <= STILL) return true;
    this.still = -1;
    this.layOut();
    return false;
  }

  /** Called before each frame: moves the lines with their parts. */
  follow(): void {
    for (const label of this.labels) {
      const { place, part, line, dot } = label;
      const at = place && this.onScreen(part);
      const shown = Boolean(at);
      label.node.classList.toggle('out', !shown);
      line.style.display = dot.style.display = shown ? '' : 'none';
      if (!at || !place) continue;
      const from = lineStart(label, at);
      line.setAttribute('d', `M${from.x.toFixed(1)} ${from.y.toFixed(1)}L${at.x.toFixed(1)} ${at.y.toFixed(1)}`);
      dot.setAttribute('cx', at.x.toFixed(1));
      dot.setAttribute('cy', at.y.toFixed(1));
    }
  }

  // ---- layout

  private layOut(): void {
    const { layer, view } = this;
    if (!layer.clientWidth) return;
    this.boxes = view.boxes();
    this.wide = Math.max(
      NAME_WIDTH,
      ...this.labels.map(({ node }) => (node.lastElementChild as HTMLElement).offsetWidth + 8),
    );
    layer.style.setProperty('--wide', `${this.wide}px`);
    const seen = this.labels.flatMap(label => {
      const at = this.onScreen(label.part);
      return at && isInSight(view, view.placeOf(label.part)) ? [{ label, at }] : [];
    });
    for (const label of this.labels) label.place = undefined;
    let places = this.places();
    const parts = seen.slice(0, places.length); // a small window has no room for all
    const ats = parts.map(({ at }) => at);
    let taken = assignPlaces(ats, places);
    for (
      let bad = crossedPlace(taken, ats, this.wide);
      bad && places.length > parts.length;
      bad = crossedPlace(taken, ats, this.wide)
    ) {
      const gone = bad;
      places = places.filter(place => place !== gone);
      taken = assignPlaces(ats, places);
    }
    parts.forEach(({ label }, i) => {
      label.place = taken[i];
      const { x, y, over } = taken[i];
      label.node.classList.toggle('over', !!over);
      label.node.style.transform = `translate(${Math.round(x - this.wide / 2)}px, ${Math.round(y - NAME_HEIGHT / 2)}px)`;
    });
    this.follow();
  }

  private places(): NamePlace[] {
    const { layer } = this;
    const box = layer.getBoundingClientRect();
    const scale = box.width / layer.clientWidth || 1; // the page may be scaled down as a whole
    const stage = layer.closest('.fo-3d-stage, .e3d-stage, .hv3d-stage') ?? layer.parentElement;
    const lesson = document.querySelectorAll('.floating');
    const bars = [...(stage?.querySelectorAll(TOOLBARS) ?? []), ...lesson].flatMap(bar => {
      const { left, right, top, bottom, width } = bar.getBoundingClientRect();
      const across = (v: number): number => (v - box.left) / scale;
      const down = (v: number): number => (v - box.top) / scale;
      return width ? [{ left: across(left), right: across(right), top: down(top), bottom: down(bottom) }] : [];
    });
    const taken = [...bars, ...this.view.signs()];
    const wide = bars.filter(bar => bar.right - bar.left > layer.clientWidth / 2);
    const middle = layer.clientHeight / 2;
    const top = Math.max(0, ...wide.filter(bar => bar.bottom < middle).map(bar => bar.bottom)) + MARGIN;
    const bottom = Math.min(layer.clientHeight, ...wide.filter(bar => bar.top > middle).map(bar => bar.top)) - MARGIN;
    const free = ({ x, y }: Point): boolean =>
      !taken.some(
        bar =>
          x + this.wide / 2 > bar.left &&
          x - this.wide / 2 < bar.right &&
          y + NAME_HEIGHT / 2 > bar.top &&
          y - NAME_HEIGHT / 2 < bar.bottom,
      );
    return possiblePlaces({ width: layer.clientWidth, top, bottom, wide: this.wide }, place => this.clear(place), free);
  }

  /** True if a name here would leave the machine visible, with a little space between them. */
  private clear({ x, y }: Point): boolean {
    const { view, layer } = this;
    const ray = new Raycaster();
    return [-0.5, 0, 0.5].every(i =>
      [-0.5, 0.5].every(j => {
        const at = new Vector2(
          ((x + i * this.wide) / layer.clientWidth) * 2 - 1,
          1 - ((y + 1.6 * j * NAME_HEIGHT) / layer.clientHeight) * 2,
        );
        ray.setFromCamera(at, view.camera);
        return !this.boxes.some(box => ray.ray.intersectsBox(box));
      }),
    );
  }

  private onScreen(part: NamedPoint): Point | null {
    const { x, y, z } = this.view.placeOf(part).clone().project(this.view.camera);
    if (Math.abs(x) >= 1 || Math.abs(y) >= 1 || z >= 1) return null;
    return { x: ((1 + x) / 2) * this.layer.clientWidth, y: ((1 - y) / 2) * this.layer.clientHeight };
  }
}

/** True if nothing but glass is in front of a point. */
export function isInSight({ scene, camera }: Pick<NamesView, 'scene' | 'camera'>, point: Vector3): boolean {
  const ray = new Raycaster(camera.position, point.clone().sub(camera.position).normalize());
  ray.far = point.distanceTo(camera.position) - IN_FRONT;
  return !firstHitIn(scene)(ray);
}

/** The point at which the line leaves the name, on its way from the middle of the name to the part. */
function lineStart({ node, place }: Label, part: Point): Point {
  const { x, y } = place!;
  const [dx, dy] = [part.x - x, part.y - y];
  const half = { x: (node.firstElementChild as HTMLElement).offsetWidth / 2 + 4, y: NAME_HEIGHT / 2 - 2 };
  const note = (node.lastElementChild as HTMLElement).offsetWidth / 2 + 4;
  const out = Math.min(Math.max(half.x, note) / Math.abs(dx || 1e-6), half.y / Math.abs(dy || 1e-6), 1);
  return { x: x + dx * out, y: y + dy * out };
}
