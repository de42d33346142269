import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { bareValue } from '../hang/mainLine';
import { firstStarId } from '../martialArts/martialArts';
import { MONSTERS } from './cavern';

const ARTS = [1, 2, 4, 5].map(firstStarId);

/** Footwork gives the monsters their normal attack. */
export default rows(
  MonsterFighterLO,
  Object.values(MONSTERS).map(({ id, figure, level, might }, index) => {
    const share = (type: string, factor: number) => Math.round(bareValue(level, type) * factor);
    return {
      id,
      level,
      modelInfo: { roleId: 0, modelId: figure },
      maStarId: [ARTS[index] ?? 0],
      fuzhuMaStarId: [firstStarId(11)],
      values: {
        HP: share('HP', might ** 1.5),
        ATTACK: share('ATTACK', might ** 0.5),
        DEFEND: share('DEFEND', 1),
        SPEED: 90,
        MP: 1000,
      },
    };
  }),
);
