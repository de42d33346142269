import { RewardCell } from '#model/cell/RewardCell';
import { RewardSOs } from '#model/reward/RewardSOs';
import { prefabOf } from '#ui/layout/bind';
import type { Sample } from '../Sample';

/** One thing of every kind that can be won, and items with marks of their own. */
const THINGS =
  '0_0_123456,0_1_88,1_0_500,2_1001_12,2_1003_1,2_1201_30,2_1211_30,2_1302_1,3_1_250,4_1_20,5_16_1,7_3_2,8_0_30,103_1_1,' +
  '201_101_1,202_2_1,203_2_1,204_3_1,209_705_1,1000_3_1,1001_403_1,1002_0_5,1003_3_1,1004_1_20,1005_105_1,1006_342_1,' +
  '1010_1_5,1011_2_3,1012_3_1,1013_13_1,2_1401_10';

export const sample: Sample = async ({ root, login }) => {
  await login();
  const cells = new RewardSOs(THINGS).list.map((thing, index) => {
    const node = prefabOf(RewardCell).instantiate();
    root.addChildLast(node.pos((index % 5) * 136 - 272, 520 - Math.floor(index / 5) * 164));
    const cell = node.getComponent(RewardCell) as RewardCell;
    cell.setData(thing, 1);
    cell.showName(true);
    return cell;
  });
  cells[3]?.changeSelected(true);
  cells[4]?.showName(false);
};
