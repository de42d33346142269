import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { guard } from '../battle/guard';
import { CHAPTERS } from './copies';

export default rows(
  MonsterFighterLO,
  CHAPTERS.map(({ enemy, level, figure, strength }) => guard({ id: enemy, level, figure, strength })),
);
