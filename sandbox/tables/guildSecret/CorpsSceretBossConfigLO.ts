import { rows } from '#tables/core/TableWriter';
import { CorpsSceretBossConfigLO } from '#tables/guildSecret/CorpsSceretBossConfigLO';
import { SECRET_BOSS } from './secret';

export default rows(CorpsSceretBossConfigLO, [{ id: SECRET_BOSS.id, fighterId: SECRET_BOSS.monsterId }]);
