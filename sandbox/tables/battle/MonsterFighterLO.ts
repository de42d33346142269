import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { BLOCK_BOSSES } from '../hang/bosses';
import { firstStarId } from '../martialArts/martialArts';

/** Martial arts at their first stars: each fighter has four, so that one is always ready, and two assisting ones. */
const ARTS = [1, 2, 3, 4, 5, 6, 7, 8].map(firstStarId);
const FOOTWORKS = [11, 27, 28, 34].map(firstStarId);
const INNER_ART = firstStarId(12);

const monster = (id: number, level: number) => ({
  id,
  level,
  modelInfo: { roleId: 1001, modelId: 101 + (id % 6) },
  maStarId: [0, 1, 3, 6].map((step) => ARTS[(id + step) % ARTS.length] ?? 0),
  fuzhuMaStarId: [FOOTWORKS[(id - 1) % FOOTWORKS.length] ?? 0, INNER_ART],
  // Every fifth monster comes back to life once.
  initIds: id % 5 === 0 ? ['LAST_STAND'] : [],
  values: { HP: 4000 + 800 * level, ATTACK: 150 + 35 * level, DEFEND: 40 + 10 * level, SPEED: 100, MP: 1000 },
});

export default rows(MonsterFighterLO, [
  ...Array.from({ length: 30 }, (_, index) => monster(index + 1, 5 * (index + 1))),
  ...BLOCK_BOSSES,
]);
