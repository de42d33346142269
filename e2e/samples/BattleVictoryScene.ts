import { CommonResultConfig } from '#battle/view/results/CommonResultConfig';
import { unpackReport } from '#battle/view/room/BattleReport';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { RewardSOs } from '#model/reward/RewardSOs';
import { duel } from '#test/battle/duel';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  const config = new CommonResultConfig();
  config.isCanNext = (answer) => answer(true);
  config.init(unpackReport({ battleInitInfo: duel('TOWER'), battleResult: 'ATTACK' }), {
    rews: new RewardSOs('0_1_88,0_0_5000,2_1401_1,2_1102_5,2_1104_3,2_1001_2,2_1922_10,2_1902_3').parserList,
  });
  config.runResult(() => {}, null);
  await TimeWaitFor.WaitForMS(2000);
};
