import { firstStarId } from '../martialArts/martialArts';
import { BLOCKS, type Block, bareValue, bossOf, figureOf, WALLS } from './mainLine';
import { TRAITS } from './traits';

/** The martial arts of each chapter's bosses; one has all but one of them. */
const ARTS = [
  [2, 3],
  [1, 4, 5],
  [2, 4, 5, 7],
  [1, 6, 7, 8],
  [6, 18, 22, 25],
].map((arts) => arts.map(firstStarId));
/** The footwork that gives a boss the normal attack. */
const FOOTWORK = firstStarId(11);

/** The might of each chapter's first boss, and what each further one adds. 1 is a bare player of the boss's level. */
const MIGHTS = [
  [1.4, 0.04],
  [2, 0.06],
  [1.9, 0.12],
];
/**
 * From 3-4 on, as played weeks have shown: a player with an hour a day beats one or two of them on each day of the
 * first week, and one on most days of the second. A veteran is only held back by their level.
 */
// biome-ignore format: a line for each chapter
const LATE_MIGHTS = [
  4.7, 5, 5.3, 5.4, 5.6, 5.9, 5.9,
  5.9, 6.3, 6.6, 6.7, 7, 7.2, 7.4, 7.4, 10, 10.4,
  10.3, 10.6, 10.7, 11, 11.4, 12, 12.8, 13.6, 14.4, 15.2,
];
const FIRST_LATE_BLOCK = BLOCKS.length - LATE_MIGHTS.length + 1;

function mightOf({ id, chapter, step }: Block): number {
  const [first = 1, gain = 0] = MIGHTS[chapter - 1] ?? [];
  return LATE_MIGHTS[id - FIRST_LATE_BLOCK] ?? WALLS[id]?.might ?? first + gain * (step - 1);
}

/** In the first hour a player who follows the main line beats these with a third to spare, except for the walls. */
export const BLOCK_BOSSES = BLOCKS.map((block) => {
  const { id, chapter, step, level } = block;
  const isLeader = step % 5 === 0;
  const might = mightOf(block);
  const share = (type: string, factor: number) => Math.round(bareValue(level, type) * factor);
  return {
    id: bossOf(block),
    level,
    modelInfo: { roleId: 0, modelId: figureOf(chapter, isLeader ? 9 : 1 + (step % 3)) },
    maStarId: (ARTS[chapter - 1] ?? []).filter((_, slot, all) => slot !== id % all.length),
    fuzhuMaStarId: [FOOTWORK],
    values: {
      HP: share('HP', might ** 1.5),
      ATTACK: share('ATTACK', might ** 0.5),
      DEFEND: share('DEFEND', 1),
      SPEED: 90,
      MP: 1000,
    },
  };
});

/** What is told of a block's boss beforehand: a leader has two traits, every other boss before it one. */
export function traitsOf(monsterId: number): string[] {
  const block = BLOCKS.find((each) => bossOf(each) === monsterId);
  const boss = BLOCK_BOSSES.find(({ id }) => id === monsterId);
  if (!block || !boss || block.id < 3) return [];
  const arts = [...boss.maStarId, ...boss.fuzhuMaStarId];
  const own = TRAITS.filter((trait) => trait.arts.some((art) => arts.includes(firstStarId(art))));
  return own.slice(0, block.step % 5 === 0 ? 2 : block.step % 2).map(({ id }) => `${id}`);
}
