const bosses = [
  { id: '1', name: '赤焰符将', monsterId: 3301, figure: 1109, weekdays: [1, 3, 6, 7] },
  { id: '2', name: '玄冰符将', monsterId: 3302, figure: 1409, weekdays: [2, 3, 5, 7] },
  { id: '3', name: '惊雷符将', monsterId: 3303, figure: 1509, weekdays: [1, 4, 5, 7] },
];

/** The rune bosses. Every day at least one comes, and all on Sunday. */
export const BOSSES = bosses.map((boss) => ({
  ...boss,
  openDesc: `周${boss.weekdays.map((day) => '一二三四五六日'[day - 1]).join('')}现身`,
}));

/** From which days of the server on the rewards grow, and by how much. */
export const GROUPS = [
  { day: 1, factor: 1 },
  { day: 8, factor: 1.5 },
  { day: 15, factor: 2 },
];

export const RUNE_ORDER = 83001;
