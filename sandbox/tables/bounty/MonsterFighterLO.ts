import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { bareValue } from '../hang/mainLine';
import { firstStarId } from '../martialArts/martialArts';
import { DIFFICULTIES } from './bounties';

const BOSS_ARTS = [2, 4, 5, 7].map(firstStarId);
const FOLLOWER_ARTS = [1, 3].map(firstStarId);
const FOOTWORK = firstStarId(11);
/** How strong the wanted men are: at 1 as a bare player of the level. Three players stand against three of them. */
const MIGHTS = [3, 6, 9];

function fighter(id: number, level: number, modelId: number, might: number, arts: number[]) {
  const share = (type: string, factor: number) => Math.round(bareValue(level, type) * factor);
  return {
    id,
    level,
    modelInfo: { roleId: 0, modelId },
    maStarId: arts,
    fuzhuMaStarId: [FOOTWORK],
    values: {
      HP: share('HP', might ** 1.5),
      ATTACK: share('ATTACK', might ** 0.5),
      DEFEND: share('DEFEND', 1),
      SPEED: 90,
      MP: 1000,
    },
  };
}

export default rows(
  MonsterFighterLO,
  DIFFICULTIES.flatMap(({ order, grade, boss, follower }) => {
    const might = MIGHTS[grade] ?? 1;
    return [
      fighter(boss, order.unlockLevel, order.figure, might, BOSS_ARTS),
      fighter(follower, order.unlockLevel, order.follower, might / 2, FOLLOWER_ARTS),
    ];
  }),
);
