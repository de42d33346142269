import { AutoBattleResultWin } from '#battle/view/results/view/AutoBattleResultWin';
import { unpackReport } from '#battle/view/room/BattleReport';
import { HangResultConfig } from '#features/mainLine/result/HangResultConfig';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { RewardSOs } from '#model/reward/RewardSOs';
import { duel } from '#test/battle/duel';
import type { Sample } from '../Sample';

/** More rewards than the window's two and a half rows hold. */
export const sample: Sample = async ({ login }) => {
  await login();
  const { parserList } = new RewardSOs('0_1_88,0_0_5000,2_1401_1,2_1102_5,2_1104_3,2_1001_2');
  const config = new HangResultConfig();
  config.init(unpackReport({ battleInitInfo: duel('HANG'), battleResult: 'DEFEND' }));
  config.getRewardList = () => [...parserList, ...parserList];
  AutoBattleResultWin.openUI(config);
  await TimeWaitFor.WaitForMS(2000);
};
