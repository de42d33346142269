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

/** Where a house finds room between the trees. */
const CLEARINGS = [
  place(0, -700, -780),
  place(0, -500, -1110),
  place(0, -280, 700),
  place(0, 880, 280),
  place(0, -870, 580),
  place(0, 840, -740),
  place(0, 420, 480),
  place(0, -870, -1110),
];

interface Slot {
  baseLo: { position: number };
  index: number;
}

/**
 * The places of all slots that the table has. One that the map doesn't know stands where no other slot belongs, or else
 * in a clearing. Of several kinds with one position, as those without any, the first stands there.
 */
export function placesFor(slots: readonly Slot[]): MapPlace[] {
  const isOf = ({ position, index }: MapPlace, slot: Slot) => position === slot.baseLo.position && index === slot.index;
  const spare = MAP_PLACES.filter((each) => !slots.some((slot) => isOf(each, slot)));
  const isFirst = ({ baseLo }: Slot) =>
    slots.find((slot) => slot.baseLo.position === baseLo.position)?.baseLo === baseLo;
  const others = slots.filter((slot) => isFirst(slot) && !MAP_PLACES.some((each) => isOf(each, slot)));
  const used = [...spare, ...CLEARINGS].slice(0, others.length);
  const further = used.map(({ x, y }, i) => {
    const { baseLo, index } = others[i] as Slot;
    return place(baseLo.position, x, y, index);
  });
  return [...MAP_PLACES.filter((each) => !used.includes(each)), ...further];
}

/** The middle of the field. */
export const FIELD_PLACE = { x: -1, y: -518 } as const;

/** How far it is from one soil to the next. From the nearest view, grass is seen on both sides of the field. */
const FURROW = { x: 146, y: 108 };

/** The places of the soils, in rows from the upper left: up to twelve are as large as can be, more are smaller. */
export function soilPlaces(count: number): { x: number; y: number; size: number }[] {
  let columns = 4;
  while (columns * (columns - 1) < count) columns++;
  const size = 4 / columns;
  return Array.from({ length: count }, (_, i) => ({
    x: FIELD_PLACE.x + ((i % columns) - (columns - 1) / 2) * FURROW.x * size,
    y: FIELD_PLACE.y + ((columns - 2) / 2 - Math.floor(i / columns)) * FURROW.y * size,
    size,
  }));
}
