import { Int, table } from '../core/table';

/** Who stands behind the guild's secret boss: a row of `MonsterFighterLO`. */
export const CorpsSceretBossConfigLO = table('CorpsSceretBossConfigLO', { id: Int, fighterId: Int });
