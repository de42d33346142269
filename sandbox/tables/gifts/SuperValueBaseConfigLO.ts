import { SuperValueGiftType as Type } from '#features/gifts/superValue/SuperValueGiftType';
import { rows } from '#tables/core/TableWriter';
import { SuperValueBaseConfigLO } from '#tables/gifts/SuperValueBaseConfigLO';
import { rowsOf } from '../activity/activityRows';
import { goodsOfPrice } from '../shop/prices';
import { SUPER_VALUE } from './activities';

const COMMON = [
  { name: '一文茶钱', desc: '500%', chargeId: goodsOfPrice(1), rewards: '0_1_300,2_1102_200,2_1001_50' },
  { name: '三杯两盏', desc: '1100%', chargeId: goodsOfPrice(3), rewards: '0_1_600,2_1401_10,2_1501_20' },
  { name: '六合同春', desc: '1000%', chargeId: goodsOfPrice(6), rewards: '0_1_1200,2_1401_20,2_1103_50' },
];

export default rows(
  SuperValueBaseConfigLO,
  rowsOf(SUPER_VALUE, [
    ...COMMON.map((gift) => ({ ...gift, type: Type.COMMON })),
    { type: Type.FREE, name: '每日免费', rewards: '0_1_20' },
    {
      type: Type.SPECIAL,
      name: '一并带走',
      desc: '1800%',
      chargeId: goodsOfPrice(8),
      rewards: COMMON.map(({ rewards }) => rewards).join(),
      preferentialIds: COMMON.map((_, index) => SUPER_VALUE * 100 + index + 1),
    },
  ]),
);
