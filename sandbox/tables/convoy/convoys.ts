/** The group of the running season. */
export const GROUP = 1;
/** Notices of a first victim, and of several in a row. */
export const KILL_NOTICES = [2401, 2402] as const;
/** The stamina that an attack on the road takes. */
export const AMBUSH = 48;

const hire = (quality: number, price: string, rewards: string) => ({
  id: quality,
  group: GROUP,
  quality,
  costItems: price,
  rewards,
});

export const BODYGUARDS = [
  { ...hire(1, '0_0_50000', '2_1102_3'), modleId: 206 },
  { ...hire(2, '0_1_50', '2_1102_8,2_1103_2'), modleId: 1201 },
  { ...hire(3, '0_1_120', '2_1102_15,2_1103_5'), modleId: 1301 },
];

export const INSURANCES = [
  { ...hire(1, '0_0_50000', '2_1102_2'), per: 5 },
  { ...hire(2, '0_1_50', '2_1102_6'), per: 10 },
  { ...hire(3, '0_1_120', '2_1102_12'), per: 20 },
];

/** What the guilds carry, from the lowest grade up. Only the first can be lost altogether. */
export const GOODS = [
  { quality: 1, waypoints: 3, hp: 10_000, lowHp: 0, maxPer: 40, load: '0_0_80000,2_1102_5' },
  { quality: 2, waypoints: 4, hp: 20_000, lowHp: 2000, maxPer: 45, load: '0_0_120000,2_1102_8,2_1103_2' },
  { quality: 3, waypoints: 5, hp: 30_000, lowHp: 4500, maxPer: 50, load: '0_0_180000,2_1102_12,2_1103_4' },
  { quality: 4, waypoints: 6, hp: 45_000, lowHp: 9000, maxPer: 55, load: '0_0_260000,2_1102_18,2_1103_7,0_1_60' },
  { quality: 5, waypoints: 6, hp: 60_000, lowHp: 15_000, maxPer: 60, load: '0_0_380000,2_1102_25,2_1103_12,0_1_120' },
];
