import { openingConditionOf } from '#sandbox/functions/allFunctions';
import { rows } from '#tables/core/TableWriter';
import { MonthlyCardConfigLO } from '#tables/shop/MonthlyCardConfigLO';
import { goodsOfPrice } from './prices';

function look(color: string, emblem: string, strokeColor: string) {
  const skin = [`ui_banner_${color}`, `ui_emblem_${emblem}`];
  return { entranceSkin: skin, detailSkin: skin, strokeColor };
}

const line = (text: string, gain: string) => `◆ ${text}<color=#b23a2e>${gain}</color>`;

export default rows(MonthlyCardConfigLO, [
  {
    id: 'NORMAL_CARD',
    name: '侠客月卡',
    chargeId: goodsOfPrice(30),
    buyRewards: '0_1_3000',
    dailyRewards: '0_1_1000,2_1303_1',
    privileges: [1, 35, 1301, 2101, 1801, 1802],
    descs: [line('三十日内共得', '33000元宝'), line('上限提高：', '寻宝体力20点，离线4小时')],
    rebate: '11倍返利',
    entranceDesc: '月照江湖，日日有礼',
    ...look('blue', 'moon', '#1d2f4d'),
  },
  {
    id: 'SUPER_CARD',
    name: '至尊卡',
    chargeMoney: 9800,
    dailyRewards: '0_1_2000,2_1401_1,2_1304_1',
    privileges: [2, 2801, 3901],
    descs: [line('一经激活，', '终身有效'), line('闯荡收获增加10%，另享', '侠客心愿')],
    rebate: '累充即送',
    entranceDesc: '一诺至尊，终身相伴',
    ...look('red', 'sea-dragon', '#4d1712'),
  },
  {
    id: 'ADVERTISMENT_CARD',
    name: '逍遥卡',
    chargeId: goodsOfPrice(68),
    buyRewards: '0_1_6800,2_1302_10,2_1401_30',
    privileges: [3, 3901],
    descs: [line('领取奖励时', '免看广告'), line('终身有效，另享', '侠客心愿')],
    rebate: '永久免广告',
    entranceDesc: '不闻市声，自在逍遥',
    condition: openingConditionOf('ADVERTISMENT_CARD'),
    ...look('green', 'feather', '#173d30'),
  },
]);
