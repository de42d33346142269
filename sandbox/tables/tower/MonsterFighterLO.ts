import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { firstStarId } from '../martialArts/martialArts';
import { FLOORS, strengthOf } from './floors';

/** A guard is beaten by whoever is about as strong as his fight power says. Footwork gives him the normal attack. */
export default rows(
  MonsterFighterLO,
  FLOORS.map((floor) => {
    const strength = strengthOf(floor);
    return {
      id: floor.monsterId,
      level: Math.min(120, 45 + 2 * floor.id),
      modelInfo: { roleId: 0, modelId: floor.figure },
      maStarId: [1 + (floor.id % 4), 5 + (floor.id % 4)].map(firstStarId),
      fuzhuMaStarId: [firstStarId(11)],
      values: {
        HP: Math.round(2.1 * strength),
        ATTACK: Math.round(0.05 * strength),
        DEFEND: Math.round(0.009 * strength),
        SPEED: 90,
        MP: 1000,
      },
    };
  }),
);
