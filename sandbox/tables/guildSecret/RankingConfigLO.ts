import { rows } from '#tables/core/TableWriter';
import { RankingConfigLO } from '#tables/ranking/RankingConfigLO';

export default rows(RankingConfigLO, [{ id: 'CORPS_SECRET', name: '帮派秘境榜', titles: ['侠士', '伤害'] }]);
