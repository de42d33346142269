import { rows } from '#tables/core/TableWriter';
import { TreasureBoxConfigLO } from '#tables/item/TreasureBoxConfigLO';
import { QUALITIES } from './qualities';

export default rows(
  TreasureBoxConfigLO,
  ['木匣', '银匣', '金匣'].map((name, index) => ({
    id: index + 1,
    type: index + 1,
    name,
    desc: '来历不明的宝匣，开启后各有所得。',
    viewDesc: `有机会开出<color=#c9a24b>${QUALITIES[index + 2]?.name}</color>`,
    quality: index + 2,
    icon: `chest_${index + 1}`,
    rewardIcon: `chest_${index + 1}`,
    maxAmount: 50,
  })),
);
