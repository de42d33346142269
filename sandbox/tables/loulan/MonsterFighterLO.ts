import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { guard } from '../battle/guard';
import { STAGES } from './trials';

export default rows(
  MonsterFighterLO,
  STAGES.map(({ monsterId, days, figure, strength }) =>
    guard({ id: monsterId, level: 84 + 4 * days, figure, strength }),
  ),
);
