/** The ground of the homestead. Places count from its middle, upwards. */
export const HOMESTEAD_MAP = { w: 2000, h: 2400 } as const;

export interface MapPlace {
  /** The `position` of a kind of building, and which of its copies stands here. */
  position: number;
  index: number;
  /** Where the building's foot stands. */
  x: number;
  y: number;
  /** Where its chimney ends, counted from the foot. */
  chimney?: { x: number; y: number };
}

const place = (position: number, x: number, y: number, index = 1): MapPlace => ({ position, index, x, y });

/** Which kind stands where is said by its row; the ground is painted for what is named here. */
export const MAP_PLACES: readonly MapPlace[] = [
  // The sect's hall, on the terrace.
  place(1, 150, 600),
  // The furnace, beyond the river.
  { ...place(2, -790, 290), chimney: { x: -34, y: 186 } },
  // The house of the field.
  place(3, -510, -470),
  // The tower of guests.
  place(4, 710, 540),
  // The drill ground.
  place(5, -250, 400),
  // The treasury.
  place(6, 520, 190),
  // Three mines at the foot of the western hills.
  place(7, -800, -70),
  place(7, -490, -80, 2),
  place(7, -810, -360, 3),
  // Two tea gardens on the eastern bank.
  place(8, 830, -120),
  place(8, 830, -460, 2),
  // The forge, above the field.
  { ...place(9, 130, -200), chimney: { x: 81, y: 160 } },
  // The shrine of fortune, with its cats.
  place(10, -180, -930),
  // The tea house at the lake.
  place(11, 270, -880),
];

/** Twelve soils, in rows of four from the upper left. */
export const SOIL_PLACES: readonly { x: number; y: number }[] = Array.from({ length: 12 }, (_, i) => ({
  x: -250 + (i % 4) * 166,
  y: -410 - Math.floor(i / 4) * 108,
}));

/** The middle of the field. */
export const FIELD_PLACE = { x: -1, y: -518 } as const;
