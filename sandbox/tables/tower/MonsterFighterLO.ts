import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { guard } from '../battle/guard';
import { FLOORS, strengthOf } from './floors';

export default rows(
  MonsterFighterLO,
  FLOORS.map((floor) =>
    guard({
      id: floor.monsterId,
      level: Math.min(120, 45 + 2 * floor.id),
      figure: floor.figure,
      strength: strengthOf(floor),
    }),
  ),
);
