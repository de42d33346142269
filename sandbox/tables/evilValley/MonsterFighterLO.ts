import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { bareValue } from '../hang/mainLine';
import { firstStarId } from '../martialArts/martialArts';
import { BLOCKS, FIRST_FIGURE } from './valley';

const ARTS = [1, 2, 3, 4, 5, 6, 7, 8].map(firstStarId);

/** Footwork gives the enemies their normal attack. */
export default rows(
  MonsterFighterLO,
  BLOCKS.map(({ monsterId, chapter, step }) => {
    const level = Math.min(120, chapter.level + Math.floor(step / 2));
    const might = chapter.might * (1 + step / 20);
    const share = (type: string, factor: number) => Math.round(bareValue(level, type) * factor);
    return {
      id: monsterId,
      level,
      modelInfo: { roleId: 0, modelId: FIRST_FIGURE + step },
      maStarId: [0, 3, 6].map((next) => ARTS[(step + next) % ARTS.length] ?? 0),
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
