import { firstStarId } from '../martialArts/martialArts';
import { BLOCKS, BLOCKS_OF_CHAPTER, bareValue, bossOf, figureOf } from './mainLine';

/** The martial arts of each chapter's bosses; one has all but one of them. */
const ARTS = [
  [2, 3],
  [1, 4, 5],
  [2, 4, 5, 7],
  [1, 6, 7, 8],
].map((arts) => arts.map(firstStarId));
/** Its footwork gives a boss the normal attack. */
const FOOTWORK = firstStarId(11);

/** After the first chapter a boss reckons with gear, cards and companions, the more the later it comes. */
const growthAt = (blockId: number) => 1 + (Math.max(0, blockId - BLOCKS_OF_CHAPTER) / 9) ** 2;

/** A player of the block's level who has grown as expected wins; at the end of a chapter it is close. */
export const BLOCK_BOSSES = BLOCKS.map((block) => {
  const { id, chapter, step, level } = block;
  const isLeader = step % 5 === 0;
  const strength = 0.55 + (0.25 * step) / BLOCKS_OF_CHAPTER;
  const share = (type: string, factor: number) => Math.round(bareValue(level, type) * factor);
  return {
    id: bossOf(block),
    level,
    modelInfo: { roleId: 0, modelId: figureOf(chapter, isLeader ? 9 : 1 + (step % 3)) },
    maStarId: (ARTS[chapter - 1] ?? []).filter((_, slot, all) => slot !== id % all.length),
    fuzhuMaStarId: [FOOTWORK],
    values: {
      HP: share('HP', 1.1 * growthAt(id)),
      ATTACK: share('ATTACK', strength * Math.sqrt(growthAt(id))),
      DEFEND: share('DEFEND', 1),
      SPEED: 90,
      MP: 1000,
    },
  };
});

/** What is told of a block's boss beforehand: a leader has two traits, every other boss before it one. */
export function traitsOf(monsterId: number): string[] {
  const block = BLOCKS.find((each) => bossOf(each) === monsterId);
  if (!block || block.id < 3) return [];
  const count = block.step % 5 === 0 ? 2 : block.step % 2;
  return Array.from({ length: count }, (_, index) => `${1 + ((block.chapter + index - 1) % 4)}`);
}
