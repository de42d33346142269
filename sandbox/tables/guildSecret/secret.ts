/** The boss that sleeps in the guild's secret place. Each time that it wakes on a day it is stronger. */
export const SECRET_BOSS = { id: 1, monsterId: 3601, name: '幽冥守陵人', figure: 1509 };
export const SECRET_LEVELS = [
  { level: 1, life: 8_000_000 },
  { level: 2, life: 16_000_000 },
];
/** By chest, how much of the boss's life must be gone, in percent. */
export const STAGES = { 1: 20, 2: 40, 3: 70, 4: 100 };
export const STAGE_REWARDS: Record<number, string> = {
  1: '0_0_50000,3_3_50',
  2: '2_1103_10,3_3_80',
  3: '0_1_100,3_3_120',
  4: '2_1401_3,0_1_200,3_3_200',
};
