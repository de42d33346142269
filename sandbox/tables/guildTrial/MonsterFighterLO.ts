import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { levelOf } from '../../functions/levels';
import { guard } from '../battle/guard';
import { TRIAL_LEVELS } from './levels';

export default rows(
  MonsterFighterLO,
  TRIAL_LEVELS.map(({ id, monsterId, figure, strength, life }) => {
    const boss = guard({ id: monsterId, level: levelOf('CORPS') + 4 * (id - 1), figure, strength });
    return { ...boss, values: { ...boss.values, HP: life } };
  }),
);
