import { PetModule } from '#features/pet/model/PetModule';
import { PetLotteryPoolOddItem } from '#features/pet/summon/view/PetLotteryPoolOddItem';
import { PetSkillsItem } from '#features/pet/view/PetSkillsItem';
import { RewardSOs } from '#model/reward/RewardSOs';
import { createView } from '#ui/layout/bind';
import type { Sample } from '../Sample';

/** The passives of a companion with souls and of one without, and a group of odds. */
export const sample: Sample = async ({ root, login }) => {
  await login();
  for (const [index, pet] of PetModule.ins.getPets().slice(1, 3).entries()) {
    const row = createView(PetSkillsItem).pos(0, 400 - 200 * index);
    root.addChildLast(row);
    row.setData(pet);
  }
  const odds = createView(PetLotteryPoolOddItem).pos(0, -160);
  root.addChildLast(odds);
  const rews = new RewardSOs('103_3_1,103_4_1,103_5_1,103_6_1,103_11_1');
  odds.show({ name: '传奇侠客', odd: 0.07, rews, pros: [0.02, 0.005, 0.02, 0.005, 0.02] });
};
