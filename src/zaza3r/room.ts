/** The room around the machines: floor, bulkheads, decks, and the marks that tell where in the ship it is. */
import type { Camera, Scene } from 'three';
import { DECK, DECK_LABEL, frameX } from './arrangement';
import type { Flat } from './library/foundations';
import type { Lettering } from './library/lettering';
import type { Machine } from './library/machine';
import { MachineBuilder } from './library/machine-builder';
import type { Paints } from './library/materials';
import type { Parts } from './library/parts';
import { type Cut, sawn } from './library/section-cuts';
import type { Shade } from './library/shade';
import type { Vec2, Vec3 } from './library/shapes';
import { buildDecks, heightOf, type Platform } from './platforms';
import { bulkhead, compass, framedBoard, frameLine, frameNumber } from './room.parts';
import { roomFloor } from './room-floor';
import { type LocatorSpec, shipLocator } from './ship-locator';

export interface Rectangle {
  readonly x0: number;
  readonly x1: number;
  readonly z0: number;
  readonly z1: number;
}

export interface RoomSpec {
  readonly floor: Rectangle;
  /** Openings in the floor, such as over wells. */
  readonly pits?: readonly Rectangle[];
  /** Decks above the floor. */
  readonly platforms?: readonly Platform[];
  /** Height of the bulkheads, m. */
  readonly height?: number;
  /** Frame numbers at the aft and forward end of the floor. */
  readonly frames?: { readonly aft: number; readonly fwd: number; readonly step?: number };
  readonly frameLabels?: readonly number[];
  readonly compass?: Vec2;
  readonly locator?: LocatorSpec;
  /**
   * Middle of the locator's board: metres from the left end of the bulkhead, and its height. By default in the upper corner.
   */
  readonly locatorAt?: Vec2;
  /** Where the bulkhead opposite the reader is sawn open to show what is behind it: x from its left end, height, and z. */
  readonly opening?: Cut;
  /** Hangs on the same bulkhead and is hidden with it: metres from its left end, and the height of its middle. */
  readonly board?: { readonly shape: Parts; readonly at: Vec2 };
}

/** The side from which a room is seen when it opens: 1 starboard, −1 port. Its floor marks and boards are read from there. */
type Reader = 1 | -1;

interface Tools {
  readonly scene: Scene;
  readonly builder: MachineBuilder;
  readonly paints: Paints;
  readonly lettering: Lettering;
  readonly shade: Shade;
  readonly reader: Reader;
}

const HEIGHT = 4.6; // m
export const LOCATOR_SIZE = [2.6, 1] as const; // m
const WALL = 0.16; // m, thickness of a bulkhead with its frames
const BEAM = 0.29; // m by which the beam of a deck stands out of it

export class Room {
  readonly flats: readonly Flat[];
  readonly stairs: readonly Machine[];
  /** Place of the board that shows where in the ship the room is, and the direction in which it faces. */
  locator: { readonly at: Vec3; readonly face: Vec3 } | null = null;
  private readonly walls: { hides(camera: Camera): boolean; group: { visible: boolean } }[] = [];

  constructor(spec: RoomSpec, tools: Tools) {
    const { platforms = [], pits } = spec;
    this.flats = [
      { deck: 'FLOOR', y: DECK.TANKTOP, floor: true, ...spec.floor },
      ...platforms.map(flat => ({ ...flat, deck: `${flat.deck}`, y: heightOf(flat), floor: false })),
    ];
    tools.scene.add(roomFloor(spec.floor, tools.paints, tools.shade, pits));
    this.paintMarks(spec, tools);
    this.stairs = buildDecks(tools.builder, platforms, spec.floor);
    this.buildBulkheads(spec, tools);
  }

  private paintMarks(spec: RoomSpec, { builder, reader }: Tools): void {
    const { x0, x1, z0, z1 } = spec.floor;
    const { aft, fwd, step = 4 } = spec.frames ?? { aft: 22, fwd: 58 };
    const at = (frame: number): number => frameX(frame, { aft, fwd, x0, x1 });
    const line = frameLine(z1 - z0);
    for (let frame = aft + step; frame < fwd; frame += step) builder.add(line, [at(frame), 0, (z0 + z1) / 2]);
    const edge = reader > 0 ? z1 - 0.3 : z0 + 0.3;
    for (const frame of spec.frameLabels ?? []) {
      builder.add(frameNumber(frame), [at(frame) + 0.52 * reader, 0, edge], [0, reader > 0 ? 0 : 180, 0]);
    }
    if (spec.compass) builder.add(compass(reader), [spec.compass[0], 0, spec.compass[1]]);
  }

  /** Builds a bulkhead on each side. It is hidden while the camera is behind it. */
  private buildBulkheads(spec: RoomSpec, tools: Tools): void {
    const { floor, height = HEIGHT, locator, board: hung, platforms = [], opening } = spec;
    const [boardX, boardY] = spec.locatorAt ?? [LOCATOR_SIZE[0] / 2 + 0.6, height - 1.55];
    const { x0, x1, z0, z1 } = floor;
    const decks = new Set(platforms.flatMap(({ deck }) => (typeof deck === 'number' ? [] : deck)));
    const storeys = [...decks].map(deck => ({ y: DECK[deck], name: DECK_LABEL[deck] })).filter(({ y }) => y < height);
    const port = { at: [x0, z0], turn: 0, width: x1 - x0, hides: (c: Camera) => c.position.z < z0 } as const;
    const starboard = { at: [x1, z1], turn: 180, width: x1 - x0, hides: (c: Camera) => c.position.z > z1 } as const;
    const sides = [
      port,
      starboard,
      { at: [x0, z1], turn: 90, width: z1 - z0, hides: (c: Camera) => c.position.x < x0 },
      { at: [x1, z0], turn: -90, width: z1 - z0, hides: (c: Camera) => c.position.x > x1 },
    ] as const;
    const opposite = tools.reader > 0 ? port : starboard;
    for (const side of sides) {
      const { at, turn, width, hides } = side;
      const builder = new MachineBuilder(tools.paints, tools.lettering);
      const whole = bulkhead(width, height, storeys);
      const wall = [...(opening && side === opposite ? sawn(whole, opening) : whole)];
      if (locator && side === opposite) {
        const before = storeys.some(deck => Math.abs(deck.y - boardY) < LOCATOR_SIZE[1] / 2 + 0.16); // in front of the beam of a deck
        const place = [boardX, boardY, before ? BEAM : WALL] as const;
        wall.push(['unit', framedBoard(...LOCATOR_SIZE), place]);
        wall.push(['text', [...LOCATOR_SIZE, shipLocator(locator)], [place[0], place[1], place[2] + 0.035], 'text']);
        const { reader } = tools; // the wall is turned towards the reader
        this.locator = { at: [at[0] + reader * place[0], place[1], at[1] + reader * place[2]], face: [0, 0, reader] };
      }
      if (hung && side === opposite) wall.push(['unit', hung.shape, [...hung.at, WALL]]);
      builder.add(wall, [at[0], 0, at[1]], [0, turn, 0]);
      const group = builder.finish();
      group.userData.noShade = true; // too thin for the cells of the shade, and the light of the stage comes through
      tools.scene.add(group);
      this.walls.push({ hides, group });
    }
  }

  /** Called before each frame: hides the bulkheads that the camera is behind. */
  hideNearBulkheads(camera: Camera): void {
    for (const { hides, group } of this.walls) group.visible = !hides(camera);
  }
}
