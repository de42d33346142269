import { rows } from '#tables/core/TableWriter';
import { CorpsNoticeConfigLO } from '#tables/guild/CorpsNoticeConfigLO';

const times = { coolTime: 600, showCoolTime: 30, startBeforeTime: 1800 };

export default rows(
  CorpsNoticeConfigLO,
  ['GUARD', 'CORPS_MATCH', 'FAMOUS_BOSS'].map((id) => ({ id, ...times })),
);
