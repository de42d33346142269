import { rows } from '#tables/core/TableWriter';
import { CorpsDonateSettingLO } from '#tables/guild/CorpsDonateSettingLO';

/** Contribution for the member, activity for the guild. */
export default rows(CorpsDonateSettingLO, [
  { id: 1, title: '添砖加瓦', timesLimit: 5, costItems: '0_0_10000', rewards: '3_3_20,8_0_10' },
  { id: 2, title: '慷慨解囊', timesLimit: 2, costItems: '0_1_50', rewards: '3_3_80,8_0_40' },
  { id: 3, title: '一掷千金', timesLimit: 1, costItems: '0_1_300', rewards: '3_3_300,8_0_120' },
]);
