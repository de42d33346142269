import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { firstStarId } from '../martialArts/martialArts';
import { DEMON_LEVEL, DEMONS, FIRST_DEMON } from './invasion';

const ARTS = [1, 2, 3, 4, 5, 6, 7, 8].map(firstStarId);

/** Nobody fells one alone: the life is that of an event for the whole server. */
export default rows(
  MonsterFighterLO,
  Object.keys(DEMONS).map((_name, index) => ({
    id: FIRST_DEMON + index,
    level: DEMON_LEVEL,
    modelInfo: { roleId: 0, modelId: FIRST_DEMON + index },
    maStarId: [0, 2, 4, 5].map((step) => ARTS[(index + step) % ARTS.length] ?? 0),
    fuzhuMaStarId: [],
    values: { HP: 2_000_000_000, ATTACK: 3000, DEFEND: 600, SPEED: 100, MP: 1000 },
  })),
);
