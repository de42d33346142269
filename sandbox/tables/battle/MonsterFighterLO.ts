import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { BLOCK_BOSSES } from '../hang/bosses';
import { firstStarId } from '../martialArts/martialArts';

/** Martial arts at their first stars: each fighter has four, so that one is always ready, and both assisting ones. */
const ARTS = [1, 2, 3, 4, 5, 6, 7, 8].map(firstStarId);
const ASSISTS = [11, 12].map(firstStarId);

const monster = (id: number, level: number) => ({
  id,
  level,
  modelInfo: { roleId: 1, modelId: 101 + (id % 6) },
  maStarId: [0, 1, 3, 6].map((step) => ARTS[(id + step) % ARTS.length] ?? 0),
  fuzhuMaStarId: ASSISTS,
  // Every fifth one comes back to life once.
  initIds: id % 5 === 0 ? ['LAST_STAND'] : [],
  values: { HP: 4000 + 800 * level, ATTACK: 150 + 35 * level, DEFEND: 40 + 10 * level, SPEED: 100, MP: 1000 },
});

export default rows(MonsterFighterLO, [
  ...Array.from({ length: 30 }, (_, index) => monster(index + 1, 5 * (index + 1))),
  ...BLOCK_BOSSES,
]);
