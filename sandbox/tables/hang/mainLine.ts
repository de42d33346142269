import levels from '../player/LevelSettingLO';

/** One block of the sample main line; all its tables follow from these. */
export interface Block {
  id: number;
  chapter: number;
  /** From 1 to 10 in its chapter. */
  step: number;
  /** The player level that it is made for. */
  level: number;
}

const BLOCKS_OF_CHAPTER = 10;
/** The level of each chapter's first block, and how many levels lie between two of its blocks. */
const PACES = [
  [1, 1],
  [12, 3],
  [44, 5],
  [95, 6],
  [154, 4],
] as const;

export const CHAPTERS = PACES.map((_, index) => index + 1);
/** From this block on the main line is for the weeks after a player's first. */
export const LATE_BLOCK = 37;
/** From this block on the bosses open one by one: each day has one or two. */
export const FIRST_DAILY_BLOCK = 34;

export const BLOCKS: readonly Block[] = PACES.flatMap(([first, pace], index) =>
  Array.from({ length: BLOCKS_OF_CHAPTER }, (_, before) => ({
    id: index * BLOCKS_OF_CHAPTER + before + 1,
    chapter: index + 1,
    step: before + 1,
    level: Math.floor(first + pace * before),
  })),
);

export const SWEEP_LEVEL = 16;
/** The anger skill is taught against this block's boss, so that battle begins with it ready. */
export const ANGER_BLOCK = 3;

/**
 * The bosses that beat a player who comes straight from the one before, by block: their might, and the level whose
 * tasks make up for it.
 */
export const WALLS: Readonly<Record<number, { might: number; level: number }>> = {
  5: { might: 2.9, level: 6 },
  10: { might: 3.5, level: 12 },
  15: { might: 3.5, level: 26 },
};

/** The figures of a chapter: 1 to 3 are its monsters, 9 is their leader. */
export const figureOf = (chapter: number, kind: number): number => 1000 + 100 * chapter + kind;

export const bossOf = ({ id }: Block): number => 1000 + id;

const levelRow = (level: number) => levels.records[level - 1] as { exp: number; fixedValues: Values };
type Values = readonly { type: string; value: number }[];

/** What a player of that level has without anything else. */
export function bareValue(level: number, type: string): number {
  return levelRow(level).fixedValues.find((each) => each.type === type)?.value ?? 0;
}

export const expOfLevel = (level: number): number => levelRow(level).exp;
