import { rows } from '#tables/core/TableWriter';
import { PrivilegedSettingLO } from '#tables/shop/PrivilegedSettingLO';
import { PLANT_PRIVILEGE } from './crops';

const drawsMore = (id: number, value: number) => ({
  id,
  type: 'LOTTERY',
  desc: `五星功法招募概率提高${value * 100}%`,
  effects: [{ type: 'LOTTERY', target: 'MARTIAL_ARTS', value }],
});
const boxHoldsMore = (id: number, box: number, value: number) => ({
  id,
  type: 'BOX_ADDITION',
  desc: `宝匣奖励提高${value * 100}%`,
  effects: [{ type: 'BOX_ADDITION', target: `${box}`, value }],
});

export default rows(PrivilegedSettingLO, [
  drawsMore(62_001, 0.01),
  drawsMore(62_002, 0.02),
  boxHoldsMore(62_011, 1, 0.05),
  boxHoldsMore(62_012, 2, 0.05),
  boxHoldsMore(62_013, 3, 0.1),
  { id: PLANT_PRIVILEGE, type: 'PLANT', desc: '灵田多来客人，多收果实', effects: [{ type: 'PLANT', value: 1 }] },
]);
