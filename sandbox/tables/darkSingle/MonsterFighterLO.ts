import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { bareValue } from '../hang/mainLine';
import { firstStarId } from '../martialArts/martialArts';
import { STAGES } from './dreams';

/** A player who comes this far has grown by much more than levels, and one blow must not end the dream. */
const vigourOf = (stage: number): number => 1.1 * (1 + (stage - 1) / 8) ** 2.2;

/** A boss's footwork gives it the normal attack. */
export default rows(
  MonsterFighterLO,
  STAGES.map(({ id, level, monsterId, figure }) => ({
    id: monsterId,
    level,
    modelInfo: { roleId: 0, modelId: figure },
    maStarId: [1 + (id % 4), 5 + (id % 4)].map(firstStarId),
    fuzhuMaStarId: [firstStarId(11)],
    values: {
      HP: Math.round(vigourOf(id) * bareValue(level, 'HP')),
      ATTACK: Math.round((0.7 + id / 10) * bareValue(level, 'ATTACK')),
      DEFEND: bareValue(level, 'DEFEND'),
      SPEED: 90,
      MP: 1000,
    },
  })),
);
