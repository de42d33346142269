import { rows } from '#tables/core/TableWriter';
import { TreasureBoxConfigLO } from '#tables/treasureBox/TreasureBoxConfigLO';
import { QUALITIES } from '../item/qualities';
import { BOXES } from './boxes';

export default rows(
  TreasureBoxConfigLO,
  BOXES.map(({ name, desc }, index) => {
    const quality = index + 1;
    const { color, strokeColor, name: rank } = QUALITIES[quality] as (typeof QUALITIES)[number];
    return {
      id: index + 1,
      type: index + 1,
      name,
      desc,
      viewDesc: `${desc}<br/>有机会开出<color=${strokeColor}>${rank}</color>之物`,
      boxDesc: `<color=${color}>${name}</color>：${desc}`,
      quality,
      icon: `chest_${quality}`,
      rewardIcon: `chest_${quality}`,
      gainType: [{ type: 'EVILVALLEY', actionName: '前往' }],
      maxAmount: 50,
    };
  }),
);
