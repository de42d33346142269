import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { guard } from '../battle/guard';
import { GUILD_BOSSES } from './bosses';

export default rows(
  MonsterFighterLO,
  GUILD_BOSSES.map(({ id, monsterId, figure, strength, life }) => {
    const boss = guard({ id: monsterId, level: 50 + 10 * id, figure, strength });
    return { ...boss, values: { ...boss.values, HP: life } };
  }),
);
