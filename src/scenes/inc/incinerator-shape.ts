/**
 * Dimensions of the incinerator, shared by its room and its section. Metres: y is the height above its base, r the distance from the
 * axis of its chambers. Bearings are counted like camera angles: 0 is starboard, 90 aft.
 */

/** The primary chamber: radii of lining, casing and lagging, then heights of ash pit, hearth and top. */
export const PRIMARY_CHAMBER = { bore: 1.25, casing: 1.55, skin: 1.64, ash: 0.18, hearth: 0.6, top: 2.75 } as const;
export const THROAT = { r: 0.78, top: 3.1 } as const;
/** The after-burn chamber, on top of the primary one. */
export const AFTERBURN_CHAMBER = { bore: 0.82, casing: 1.1, skin: 1.18, low: 3.1, top: 4.45 } as const;
export const NECK = { r: 0.34, from: 4.86 } as const;

/** Ring duct for the air under the hearth. `AFTERBURN_WINDBOX` is that of the after-burn chamber. */
export const WINDBOX = { r: PRIMARY_CHAMBER.skin + 0.1, tube: 0.095, y: 0.89 } as const;
/** Height at which air from the windbox passes through the wall. */
export const HEARTH_AIR_Y = 0.38;
export const TUYERE_RADIUS = 0.034;
export const AFTERBURN_WINDBOX = { r: AFTERBURN_CHAMBER.skin + 0.09, tube: 0.07, y: 3.34 } as const;

/** Height of each burner's axis, its size, and the radius of the lagging there. */
export const BURNERS = {
  oil: { y: 2.12, size: 1, skin: PRIMARY_CHAMBER.skin },
  primary: { y: 1.36, size: 0.78, skin: PRIMARY_CHAMBER.skin },
  secondary: { y: 3.72, size: 0.72, skin: AFTERBURN_CHAMBER.skin },
} as const;
export type BurnerName = keyof typeof BURNERS;

/** Heights of the middles of sluice and ash door. */
export const SLUICE_Y = 1.5;
export const ASH_DOOR_Y = 0.42;
