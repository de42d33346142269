import { unpackReport } from '#battle/view/room/BattleReport';
import { GroupFightingVictoryConfig } from '#features/groupFighting/view/GroupFightingVictoryScene';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { RewardSOs } from '#model/reward/RewardSOs';
import { duel } from '#test/battle/duel';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  const config = new GroupFightingVictoryConfig();
  const rews = new RewardSOs('0_1_88,0_0_5000').parserList;
  const reportVo = { scoreChange: 40 };
  config.init(unpackReport({ battleInitInfo: duel('GROUP_FIGHTING'), battleResult: 'ATTACK' }), { rews, reportVo });
  config.runResult(() => {}, null);
  await TimeWaitFor.WaitForMS(2000);
};
