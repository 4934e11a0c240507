/** The room round the machines: floor, bulkheads, deck flats, and the marks that tell where in the ship it is. */
import type { Camera, Scene } from 'three';
import { DECK, type Deck, frameX } from './arrangement';
import type { Flat } from './library/foundations';
import type { Lettering } from './library/lettering';
import type { Paints } from './library/materials';
import { Press } from './library/press';
import type { Shade } from './library/shade';
import type { Vec2 } from './library/shapes';
import { board, bulkhead, COMPASS, deckFlat, frameLine, frameNumber, ladder } from './room.parts';
import { floor } from './room-floor';
import { type LocatorSpec, shipLocator } from './ship-locator';

export interface Rectangle {
  readonly x0: number;
  readonly x1: number;
  readonly z0: number;
  readonly z1: number;
}

export interface Platform extends Rectangle {
  readonly deck: Deck;
  /** Foot of its ladder; by default the middle of the side towards −z. */
  readonly ladder?: Vec2;
  readonly belowY?: number;
}

export interface RoomSpec {
  readonly floor: Rectangle;
  /** Of the bulkheads. */
  readonly height?: number;
  /** Frame numbers at the aft and forward end of the floor. */
  readonly frames?: { readonly aft: number; readonly fwd: number; readonly step?: number };
  readonly frameLabels?: readonly number[];
  readonly compass?: Vec2;
  readonly platforms?: readonly Platform[];
  readonly locator?: LocatorSpec;
}

interface Tools {
  readonly scene: Scene;
  readonly press: Press;
  readonly paints: Paints;
  readonly lettering: Lettering;
  readonly shade: Shade;
}

const HEIGHT = 4.6; // m
const BOARD = [2.6, 1] as const; // m

export class Room {
  readonly flats: readonly Flat[];
  private readonly walls: { hides(camera: Camera): boolean; group: { visible: boolean } }[] = [];

  constructor(spec: RoomSpec, tools: Tools) {
    const { platforms = [] } = spec;
    this.flats = [
      { deck: 'FLOOR', y: DECK.TANKTOP, floor: true, ...spec.floor },
      ...platforms.map(({ deck, x0, x1, z0, z1 }) => ({ deck, y: DECK[deck], floor: false, x0, x1, z0, z1 })),
    ];
    tools.scene.add(floor(spec.floor, tools.paints, tools.shade));
    this.paintMarks(spec, tools.press);
    for (const platform of platforms) this.build(platform, tools.press);
    this.raiseBulkheads(spec, tools);
  }

  private paintMarks({ floor: { x0, x1, z0, z1 }, frames, frameLabels = [], compass }: RoomSpec, press: Press): void {
    const { aft, fwd, step = 4 } = frames ?? { aft: 22, fwd: 58 };
    const at = (frame: number): number => frameX(frame, { aft, fwd, x0, x1 });
    const line = frameLine(z1 - z0);
    for (let frame = aft + step; frame < fwd; frame += step) press.stand(line, [at(frame), 0, (z0 + z1) / 2]);
    for (const frame of frameLabels) press.stand(frameNumber(frame), [at(frame) + 0.52, 0, z1 - 0.3]);
    if (compass) press.stand(COMPASS, [compass[0], 0, compass[1]]);
  }

  private build({ deck, x0, x1, z0, z1, ladder: foot, belowY = DECK.TANKTOP }: Platform, press: Press): void {
    press.stand(deckFlat(x1 - x0, z1 - z0), [(x0 + x1) / 2, DECK[deck], (z0 + z1) / 2]);
    const [x, z] = foot ?? [(x0 + x1) / 2, z0];
    press.stand(ladder(DECK[deck] - belowY), [x, belowY, z]);
  }

  /** One on each side; whoever looks from behind one does not see it. */
  private raiseBulkheads({ floor: { x0, x1, z0, z1 }, height = HEIGHT, locator }: RoomSpec, tools: Tools): void {
    const sides = [
      { at: [x0, z0], turn: 0, width: x1 - x0, hides: (c: Camera) => c.position.z < z0 },
      { at: [x1, z1], turn: 180, width: x1 - x0, hides: (c: Camera) => c.position.z > z1 },
      { at: [x0, z1], turn: 90, width: z1 - z0, hides: (c: Camera) => c.position.x < x0 },
      { at: [x1, z0], turn: -90, width: z1 - z0, hides: (c: Camera) => c.position.x > x1 },
    ] as const;
    sides.forEach(({ at: [x, z], turn, width, hides }, i) => {
      const press = new Press(tools.paints, tools.lettering);
      press.stand(bulkhead(width, height), [x, 0, z], [0, turn, 0]);
      if (!i && locator) {
        const place = [x0 + BOARD[0] / 2 + 0.6, height - 1.55, z0 + 0.16] as const;
        press.stand(board(...BOARD), place);
        press.stand([['text', [...BOARD, shipLocator(locator)], [0, 0, 0.035], 'text']], place);
      }
      const group = press.finish();
      group.userData.noShade = true; // too slender for the cells of the shade, and open to the light of the stage
      tools.scene.add(group);
      this.walls.push({ hides, group });
    });
  }

  /** Before each picture. */
  look(camera: Camera): void {
    for (const { hides, group } of this.walls) group.visible = !hides(camera);
  }
}
