import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { rows } from '#tables/core/TableWriter';
import { guard } from '../battle/guard';
import { SECRET_BOSS, SECRET_LEVELS } from './secret';

const { monsterId: id, figure } = SECRET_BOSS;
const boss = guard({ id, level: 90, figure, strength: 60_000 });

export default rows(MonsterFighterLO, [{ ...boss, values: { ...boss.values, HP: SECRET_LEVELS.at(-1)?.life ?? 0 } }]);
