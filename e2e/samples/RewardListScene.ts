import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import type { Sample } from '../Sample';

const reward = (type: string, code: number, amount = 1) => ({ type, code, amount, mail: false });

/** What a chest gave, with a choice of how to go on. */
export const sample: Sample = async ({ login }) => {
  await login();
  RewardListScene.openTips(
    [
      reward('CURRENCY', 1, 88),
      reward('ITEM', 1602),
      reward('ITEM', 1001, 5),
      reward('ITEM', 1103, 2),
      reward('ITEM', 1211, 10),
      reward('PET', 1),
      reward('GEMSTONE', 105),
    ],
    { isForced: true, buttons: { sureFun: () => {}, cancelFun: () => {}, sureTextFun: () => '再开十个' } },
  );
  await TimeWaitFor.WaitForMS(2000);
};
