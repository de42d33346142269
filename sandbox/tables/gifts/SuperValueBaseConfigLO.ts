import { SuperValueGiftType as Type } from '#features/gifts/superValue/SuperValueGiftType';
import { rows } from '#tables/core/TableWriter';
import { SuperValueBaseConfigLO } from '#tables/gifts/SuperValueBaseConfigLO';
import { rowsOf } from '../activity/activityRows';
import { goodsOfPrice } from '../shop/prices';
import { SUPER_VALUE } from './activities';

const COMMON = [
  { name: '一文茶钱', desc: '500%', chargeId: goodsOfPrice(1), rewards: '0_1_30,2_1102_20,2_1001_5' },
  { name: '三杯两盏', desc: '1100%', chargeId: goodsOfPrice(3), rewards: '0_1_60,2_1401_1,2_1501_2' },
  { name: '六合同春', desc: '1000%', chargeId: goodsOfPrice(6), rewards: '0_1_120,2_1401_2,2_1103_5' },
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
