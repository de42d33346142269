const STEPS = [
  { star: 5, rewards: '0_1_50,2_1102_10' },
  { star: 6, rewards: '0_1_80,2_1102_20' },
  { star: 7, rewards: '0_1_120,2_1003_2' },
  { star: 8, rewards: '0_1_200,2_1003_3,2_1401_1' },
  { star: 10, rewards: '0_1_500,2_1003_5,2_1401_3' },
];

export const starOfAchievement = (id: number): number => id % 100;

/** The rows for cards of one kind; `openFun` is where they are raised. */
export function firstAchievements(cards: readonly { id: number; name: string }[], openFun: string) {
  return cards.flatMap(({ id: baseId, name }) =>
    STEPS.map(({ star, rewards }) => ({
      id: 100 * baseId + star,
      baseId,
      achDesc: `首位将${name}升至${star}星`,
      rewards,
      openFun,
    })),
  );
}
