/** Monday, Wednesday and Friday, as the calendar says: two on each day. */
export const BOSSES = [
  { id: '1', name: '赤焰符将', monsterId: 3301, figure: 1109, weekdays: [1, 3], openDesc: '周一、周三现身' },
  { id: '2', name: '玄冰符将', monsterId: 3302, figure: 1409, weekdays: [3, 5], openDesc: '周三、周五现身' },
  { id: '3', name: '惊雷符将', monsterId: 3303, figure: 1509, weekdays: [1, 5], openDesc: '周一、周五现身' },
];

/** From which days of the server on the rewards grow, and by how much. */
export const GROUPS = [
  { day: 1, factor: 1 },
  { day: 8, factor: 1.5 },
  { day: 15, factor: 2 },
];

export const RUNE_ORDER = 83001;
