import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { guard } from '../battle/guard';
import { TIERS } from './climb';

export default rows(
  MonsterFighterLO,
  TIERS.map(({ id, monsterId, figure, strength }) =>
    guard({ id: monsterId, level: Math.min(120, 60 + id), figure, strength }),
  ),
);
