/** Builds the 3D model of the UV reactor: lamps across the flow, sleeves that scale up, and the UV sensor. */
import { CylinderGeometry, InstancedMesh, MeshLambertMaterial } from 'three';
import { clamp } from '../../base/maths';
import type { EffectAt } from '../../zaza3r/effects/effect-kinds';
import { blend } from '../../zaza3r/library/colours';
import type { Parts } from '../../zaza3r/library/parts';
import { matrix } from '../../zaza3r/library/row-geometry';
import { sawn } from '../../zaza3r/library/section-cuts';
import type { Vec3 } from '../../zaza3r/library/shapes';
import { type Cavity, liquid } from '../../zaza3r/study/liquid';
import { streams } from '../../zaza3r/study/streams';
import type { Studio } from '../../zaza3r/study/studio';
import type { StudyMachine } from '../../zaza3r/study/study-spec';
import { BROKEN_LAMP, LAMPS, pointInReactor, REACTOR, REACTOR_CUT, REACTOR_DRUM, type UvLamp } from './ballast-shape';
import { type BallastState, derive, liftedRoof, reactorWaterColour, TONE_COLOURS } from './ballast-state';
import * as reactor from './sawn-reactor.parts';

const { at, turn, r, foot, nozzle, low, high, top, neck } = REACTOR;
const ROOF = 'reactor roof';
const FILLS = 1.5; // fillings per second
const VIOLET = 0x7a5cdc;
const LIGHT = {
  cold: 0x59637a,
  arc: 0xf0ebff,
  broken: 0x8a3b42,
  cap: 0x8d97a6,
  scale: 0xded9c6,
  crust: 0x6a5f78, // scale in front of a lit lamp
  window: 0x2b2350,
} as const;

const slope = (y: number, from: readonly [y: number, r: number], to: readonly [y: number, r: number]): number =>
  from[1] + ((to[1] - from[1]) * (y - from[0])) / (to[0] - from[0]);
/** Height of the lower and the upper cone at a distance `across` from the axis. */
const floorHeight = (across: number): number => (across < nozzle ? foot : slope(across, [nozzle, foot], [r, low]));
const roofHeight = (across: number): number => (across < nozzle ? neck : slope(across, [nozzle, top], [r, high]));
const BORE: readonly Cavity[] = [{ from: 0, to: r, low: floorHeight, high: roofHeight }];

/** Adds the film of scale on the sleeves. Lit lamps still shine through it. */
function buildFilm(studio: Studio): (state: BallastState) => void {
  const paint = new MeshLambertMaterial({ transparent: true, depthWrite: false });
  const tube = new CylinderGeometry(0.068, 0.068, 1, 12, 1, true).rotateZ(Math.PI / 2);
  const films = new InstancedMesh(tube, paint, LAMPS.length);
  for (const [i, { half, y, z }] of LAMPS.entries()) {
    films.setMatrixAt(i, matrix(pointInReactor([0, y, z]), [0, turn, 0], [2 * (half - 0.04), 1, 1]));
  }
  Object.assign(films, { frustumCulled: false, renderOrder: 5 });
  studio.add(films);
  return ({ fouling, lampOn }) => {
    films.visible = fouling > 0.01;
    paint.opacity = Math.min(0.9, 0.25 + 1.5 * fouling);
    paint.color.set(blend(LIGHT.scale, LIGHT.crust, lampOn));
    paint.emissive.set(VIOLET).multiplyScalar(0.35 * lampOn * (1 - fouling));
  };
}

const halo = ({ half, y, z }: UvLamp): EffectAt => ({
  effect: 'heat',
  at: [-half + 0.06, half - 0.06].map((x): Vec3 => pointInReactor([x, y, z])),
  width: 0.42,
  colour: VIOLET,
});
const isLampWorking = (i: number, { lampsOk }: BallastState): boolean => i !== BROKEN_LAMP || lampsOk >= LAMPS.length;

export function buildReactor(studio: Studio): StudyMachine<BallastState> {
  const open = (parts: Parts) => sawn(parts, REACTOR_CUT);
  const bodies = [
    { parts: [...open(reactor.SHELL), ...reactor.FEET], part: 'reactor', auditName: 'UV REACTOR' },
    { parts: open(reactor.HEAD), part: 'reactor', when: ROOF },
    { parts: open(reactor.DISTRIBUTOR), part: 'reactor' },
    { parts: open(reactor.HOLES), part: 'reactor' },
    { parts: reactor.PLATE, part: 'lamps' },
    { parts: reactor.SLEEVES, part: 'sleeves' },
    { parts: reactor.SOCKETS, part: 'sleeves' },
    { parts: reactor.LAMP_CAPS, part: 'lamps' },
    { parts: reactor.LAMP_CABLES, part: 'lamps' },
    { parts: reactor.TERMINALS, part: 'lamps', when: ROOF },
    { parts: reactor.LAMP_ARCS, tint: 'arcs' },
    { parts: reactor.BROKEN_ARC, tint: 'broken arc' },
    { parts: reactor.BROKEN_CAP, tint: 'broken cap' },
    { parts: reactor.QT201, part: 'qt201', when: ROOF },
    { parts: reactor.WINDOW, tint: 'window', when: ROOF },
    { parts: reactor.LS201, part: 'ls201', when: ROOF },
    { parts: reactor.TT201, part: 'tt201' },
    { parts: reactor.branchStubs(reactor.CIP_BRANCHES, 0.08), part: 'cipmod' },
    { parts: reactor.branchStubs(reactor.COOLING_BRANCHES, 0.06), part: 'reactor' },
    { parts: reactor.DRAIN_PIPE, part: 'cipmod' },
  ] as const;
  for (const { parts, ...belongs } of bodies) studio.addFixed(builder => builder.add(parts, at, [0, turn, 0]), belongs);
  const fill = liquid(studio, REACTOR_DRUM, BORE, { colour: 0x3fd6bb });
  const scale = buildFilm(studio);
  const shine = streams<BallastState>(
    studio,
    LAMPS.map((lamp, i) => ({
      ...halo(lamp),
      level: state =>
        isLampWorking(i, state) ? state.lampOn * (state.lampPower / 100) * (1 - 0.75 * state.fouling) : 0,
    })),
  );
  let level: number | undefined;
  /** Moves the water level smoothly: the plant reports only full or empty. True while it moves. */
  const fills = (state: BallastState, dt: number): boolean => {
    const { rLevel } = state;
    const from = level ?? rLevel;
    level = dt ? from + clamp(rLevel - from, -FILLS * dt, FILLS * dt) : rLevel;
    const colour = reactorWaterColour(state);
    fill(level < 1 ? foot + level * (neck - foot) : neck + 0.1, false, { colour, covers: level > 0.02 ? 0.34 : 0 });
    return level !== rLevel;
  };
  return {
    pose(state, dt) {
      const { lampOn, lampPower, fouling } = state;
      const { tints } = studio;
      const bright = lampOn * (0.35 + 0.65 * (lampPower / 100));
      const whole = isLampWorking(BROKEN_LAMP, state);
      tints.paint('arcs', blend(LIGHT.cold, LIGHT.arc, bright));
      tints.paint('broken arc', whole ? blend(LIGHT.cold, LIGHT.arc, bright) : LIGHT.broken);
      tints.paint('broken cap', whole ? LIGHT.cap : TONE_COLOURS.bad);
      const seen = blend(LIGHT.window, 0xb59cff, derive(state).uvI / 980);
      tints.paint('window', blend(seen, LIGHT.scale, 1.4 * fouling));
      studio.show(ROOF, liftedRoof(state) !== 2);
      scale(state);
      const filling = fills(state, dt);
      return shine(state, dt) || filling;
    },
  };
}
