import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { bareValue } from '../hang/mainLine';
import { firstStarId } from '../martialArts/martialArts';
import { LEVELS } from './tower';

const CHIEF_ARTS = [2, 4, 5, 7].map(firstStarId);
const GUARD_ARTS = [1, 3].map(firstStarId);
const FOOTWORK = firstStarId(11);
/** How strong the guards are: at 1 as a bare player of the level. One after the other they meet three players. */
const MIGHT = { guard: 1.5, chief: 3 };

export default rows(
  MonsterFighterLO,
  LEVELS.flatMap(({ playerLevel: level, might: mightOfLevel, defenders }) =>
    defenders.map(({ id, look, isChief }) => {
      const might = mightOfLevel * (isChief ? MIGHT.chief : MIGHT.guard);
      const share = (type: string, factor: number) => Math.round(bareValue(level, type) * factor);
      return {
        id,
        level,
        modelInfo: { roleId: 0, modelId: look },
        maStarId: isChief ? CHIEF_ARTS : GUARD_ARTS,
        fuzhuMaStarId: [FOOTWORK],
        values: {
          HP: share('HP', might ** 1.5),
          ATTACK: share('ATTACK', might ** 0.5),
          DEFEND: share('DEFEND', 1),
          SPEED: 90,
          MP: 1000,
        },
      };
    }),
  ),
);
