/** The item that a challenge takes, and the row of goods that sells it. */
export const LEAGUE_CARD = 84601;
export const LEAGUE_CARD_GOODS = 4601;

export const LEVELS = [1, 2, 3, 4, 5];

/** Challenges of a week, and what they earn. */
export const BOXES = [
  { complete: 3, rewards: '3_1_60,0_0_20000' },
  { complete: 6, rewards: '3_1_100,0_1_50' },
  { complete: 10, rewards: '3_1_160,2_1102_10' },
  { complete: 15, rewards: '3_1_240,2_1003_2' },
  { complete: 20, rewards: '3_1_320,0_1_100,2_1401_1' },
  { complete: 30, rewards: '3_1_500,0_1_200,2_1401_2' },
].map((box, index) => ({
  ...box,
  id: index + 1,
  eventId: 46001 + index,
  text: `本周在群英会挑战${box.complete}次`,
  counts: 'GROUP_ARENA',
}));
