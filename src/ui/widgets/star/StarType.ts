export const StarType = { STAR: 1, FIRE: 2, MARTIAL_ARTS: 3, GROUP_FIGHTING: 4 } as const;
export type StarType = (typeof StarType)[keyof typeof StarType];
