import { rowsOf } from '../activity/activityRows';
import { VISITING_CARD } from '../immortal/immortals';
import { art } from '../martialArts/martialArts';
import { goodsOfPrice } from '../shop/prices';
import { COMPANION_SALE, FIRST_CHARGE } from './activities';

const SU_WANQING = '103_4_1';
const SHI_GANDANG = '103_6_1';
const LING_POJUN = '103_3_1';
/** An immortal who comes to a player with this many visiting cards. */
const LADY_XIANG = { id: 7505, cards: `2_${VISITING_CARD}_2` };

const firstCharge = { activityDay: true, descImg: 'title_连领三日' };

/** Packs that pay day by day, with what they pay on each. */
export const DAY_PACKS = [
  ...rowsOf(FIRST_CHARGE, [
    {
      ...firstCharge,
      chargeId: goodsOfPrice(6),
      titleIcon: 'title_绝学出世',
      desc: '首日即得绝世剑法',
      showRew: art(8),
      bgImg: 'skill_big_8',
      days: [`${art(8)},0_1_600,2_1102_500`, '2_1401_50,0_1_1000,2_1101_200', '2_1302_10,0_1_2000,2_1003_10'],
    },
    {
      ...firstCharge,
      chargeId: goodsOfPrice(30),
      titleIcon: 'title_名将来投',
      desc: '将门之后，随你闯荡',
      showRew: LING_POJUN,
      spine: 'role_xiake_qiang_nan',
      days: [`${LING_POJUN},0_1_3000,2_1501_50`, '2_1401_100,0_1_3000,2_1103_100', `${art(19)},0_1_5000,2_1105_50`],
    },
    {
      ...firstCharge,
      chargeId: goodsOfPrice(98),
      titleIcon: 'title_苍龙出海',
      descImg: 'title_一次领齐',
      desc: '至刚至猛的掌法',
      showRew: art(24),
      bgImg: 'skill_big_24',
      days: [`${art(24)},0_1_9800,2_1401_200`],
    },
  ]),
  ...rowsOf(COMPANION_SALE, [
    {
      chargeId: goodsOfPrice(68),
      price: 1.5,
      titleIcon: 'title_一舞倾城',
      showRew: SU_WANQING,
      bgImg: 'body_204',
      days: [`${SU_WANQING},0_1_6800,2_1501_100`, '2_1401_100,2_1501_100,2_1003_20', '2_1302_20,2_1501_200,0_1_6800'],
    },
    {
      chargeId: goodsOfPrice(98),
      price: 2,
      titleIcon: 'title_北地无双',
      showRew: SHI_GANDANG,
      bgImg: 'body_206',
      days: [`${SHI_GANDANG},0_1_9800,2_1501_100`, '2_1401_150,2_1103_200,2_1003_20', '2_1302_30,2_1105_100,0_1_9800'],
    },
    {
      chargeId: goodsOfPrice(30),
      titleIcon: 'title_仙缘薄礼',
      content: `${LADY_XIANG.id}`,
      showRew: LADY_XIANG.cards,
      bgImg: `body_${LADY_XIANG.id}`,
      days: [
        `${LADY_XIANG.cards},0_1_3000,2_1501_200`,
        '2_1501_200,2_1305_10,2_1002_50',
        '2_1501_400,2_1003_20,0_1_3000',
      ],
    },
  ]),
];
