/** What a live room is made of. A scene is one such record; the frame does the rest. */
import type { Simulation } from '../../core/simulation';
import type { Line } from '../../panels/toned-line';
import type { Location } from '../arrangement';
import type { CalloutOptions } from '../callouts';
import type { Consequence } from '../confirm';
import type { MachineState } from '../library/machine';
import type { Parts } from '../library/parts';
import type { Vec2, Vec3 } from '../library/shapes';
import type { HomePose, Pose } from '../orbit-controls';
import type { Root } from '../practice';
import type { RoomSpec } from '../room';
import type { GlowFamily } from './glow';
import type { LiveRoom } from './live-room';

/** A reading is always asked of the ship of the moment: in practice that is another one than the live one. */
export type Of<T> = (ship: Simulation) => T;

/** A machine and where it stands. */
export interface Stand {
  /** Counts as a body in the structural audit. */
  readonly kind?: string;
  /** The blind flange on a line that leaves the room, and where it leads. */
  readonly stub?: string;
  readonly shape: Parts;
  readonly at: Vec3;
  /** Degrees about x, y and z. */
  readonly turn?: Vec3;
  readonly scale?: number;
}

/** A value with what is known about it, on one line of the card. */
export interface Reading {
  readonly value: number | string;
  readonly units?: string;
  /** Set points and whatever else belongs to the value. */
  readonly set?: string;
  readonly alarm?: boolean;
}
export interface CardRow {
  readonly label: string;
  readonly get: Of<number | string>;
  readonly digits?: number;
  readonly unit?: string;
  readonly alarm?: Of<unknown>;
}

export interface Dial {
  readonly units: string;
  readonly min?: number;
  readonly max: number;
  /** What the card says about the limits. */
  readonly setpoint?: string;
  /** The red parts of the scale, if the text about the limits does not tell them. No healthy reading stands there. */
  readonly red?: Vec2 | readonly Vec2[];
  readonly get: Of<number>;
  readonly alarm?: Of<unknown>;
  /** The run that it measures; null for none, by default the nearest. */
  readonly taps?: string | null;
}

/** A part that can be tapped. Its place in the list is its place in the parts drawer. */
export interface LivePart {
  readonly tag: string;
  readonly en: string;
  readonly my: string;
  /** Its machine. A part with a dial needs none. */
  readonly stands?: Stand;
  readonly kind?: string;
  /** It hangs on a pipe, a wall or another machine, so no foundation is built under it. */
  readonly noSeat?: boolean;
  /** Where it is hit and ringed; by default the middle of the machine. */
  readonly at?: Vec3;
  /** Metres. */
  readonly r: number;
  /** Further places where a long machine can be hit. */
  readonly also?: readonly Vec3[];

  readonly state?: Of<MachineState>;
  readonly valve?: { readonly open: Of<boolean>; readonly danger?: 'open' | 'shut' };
  /** Percent. */
  readonly fill?: Of<number>;
  /** Colour of what is in it; water by default. */
  readonly liquid?: number;
  /** Needles on the machine's own board, by the name of their dial: shares of the scale. */
  readonly needles?: Readonly<Record<string, Of<number>>>;
  /** Radians a second while it runs: to be seen turning, not as fast as the real shaft. */
  readonly turns?: { readonly when: Of<unknown>; readonly speed: number };
  readonly dial?: Dial;

  /** What the mimic's symbol for it does. Without it the part only informs. */
  readonly press?: (ship: Simulation) => void;
  /** What the confirm button says, where the part's look would name another act. */
  readonly confirm?: string | Of<string | Partial<Consequence> | null>;

  readonly reading?: Of<Reading>;
  readonly rows?: readonly CardRow[];
  readonly lines?: Of<readonly Line[]>;
  readonly loc?: Location;

  readonly focusPos?: Vec3;
  readonly size?: Vec2;
  readonly face?: Vec3;
  /** Own viewing angle and distance. */
  readonly view?: { readonly theta?: number; readonly phi?: number; readonly dist?: number };
}

export interface PipeRun {
  readonly id: string;
  /** Metres. */
  readonly r: number;
  readonly at: readonly Vec3[];
  readonly colour?: number;
  /** What the band round it says. */
  readonly name?: string;
  /** Where it goes on outside the room: its last point gets a blind flange and a sign. */
  readonly leads?: string;
}

export interface Callout {
  readonly text: string;
  readonly at: Vec3;
  /** Shown when the room opens. */
  readonly hero?: boolean;
}

/** An instrument face that is painted anew when what it prints has changed. */
export interface LiveFace {
  readonly at: Vec3;
  readonly turn?: Vec3;
  readonly size: Vec2;
  readonly px: Vec2;
  /** Everything that the face prints, rounded as it is printed. */
  readonly sign: Of<string>;
  readonly paint: (pen: CanvasRenderingContext2D, w: number, h: number, ship: Simulation) => void;
}

export interface TourStep {
  readonly tag: string;
  readonly th: number;
  readonly ph: number;
  readonly dist: number;
  readonly ms: number;
  readonly en: string;
  readonly my: string;
  readonly say?: string;
  readonly cap?: string;
}
export interface Tour {
  readonly id: string;
  /** On its button. */
  readonly label: string;
  /** In its captions, where that differs. */
  readonly title?: string;
  readonly steps: readonly TourStep[];
}
export interface Tours {
  readonly title: string;
  readonly sub?: string;
  readonly ready: { readonly en: string; readonly my: string };
  readonly list: readonly Tour[];
  /** What one picks after a tour. */
  readonly noun?: { readonly en: string; readonly my: string };
  /** False: captions don't name the speed. */
  readonly speed?: boolean;
}

export interface LiveSceneSpec {
  /** Of the view. */
  readonly id: string;
  /** In the budget line. */
  readonly label: string;
  readonly narrator?: string;
  readonly roots: readonly Root[];
  /** Moves the practice ship on by a step of so many seconds. */
  readonly practice?: (ship: Simulation, dt: number) => void;

  readonly home: HomePose;
  readonly far?: number;
  /** An opening flight of its own, once a run of the program. */
  readonly intro?: { readonly ms: number; readonly from: Required<Pose> };
  readonly room: RoomSpec;
  readonly parts: readonly LivePart[];
  /** What only stands there. */
  readonly scenery?: readonly Stand[];
  readonly pipes?: {
    readonly medium: number;
    readonly runs: readonly PipeRun[];
    /** Signed level of every run by its id. */
    readonly flow: Of<Readonly<Record<string, number>>>;
  };
  readonly faces?: readonly LiveFace[];
  readonly glow?: readonly GlowFamily[];

  readonly callouts?: Omit<CalloutOptions, 'camera' | 'max'> & {
    readonly centre: Vec3;
    readonly names: readonly Callout[];
    readonly max?: number;
  };
  /** A selected part shows its own name and three heroes, instead of leaving the names as they are. */
  readonly onSelectCallouts?: 'keep' | 'part';
  readonly tours?: Tours;

  /** Whether a tap moves the camera. */
  readonly tapFlies?: boolean | ((part: LivePart) => boolean);
  /** How `focus` and `pick` find a part: by its whole tag, by its beginning, or by other names too. */
  readonly tagMatch?: 'exact' | 'prefix' | Readonly<Record<string, string>>;
  /** Least scale of the selection ring. */
  readonly ringMin?: number;
  readonly dialRadius?: number;

  /** Builds what is the room's own, once its machines stand. */
  readonly build?: (room: LiveRoom) => void;
  /** Moves what is the room's own; true while something moves. */
  readonly motion?: (room: LiveRoom, dt: number) => boolean;
  /** Further members of the handle. */
  readonly extra?: (room: LiveRoom) => Record<string, unknown>;
}
