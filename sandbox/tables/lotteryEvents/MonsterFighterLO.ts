import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { bareValue, figureOf } from '../hang/mainLine';
import { firstStarId } from '../martialArts/martialArts';
import { THEME_ARTS, TRIAL_BOSS } from './activities';

export default rows(MonsterFighterLO, [
  {
    id: TRIAL_BOSS,
    level: 60,
    modelInfo: { roleId: 0, modelId: figureOf(4, 9) },
    maStarId: THEME_ARTS.map(firstStarId),
    fuzhuMaStarId: [firstStarId(11)],
    // Nobody fells this monster: the trial ends with the player or with the time.
    values: { HP: 50_000_000, ATTACK: bareValue(45, 'ATTACK'), DEFEND: bareValue(20, 'DEFEND'), SPEED: 90, MP: 1000 },
  },
]);
