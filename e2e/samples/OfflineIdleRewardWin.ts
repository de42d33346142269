import { HangModule } from '#battle/modes/hang/HangModule';
import { OfflineIdleRewardWin } from '#features/mainLine/income/OfflineIdleRewardWin';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  HangModule.ins.vo.offlineIdleMinute = 150;
  HangModule.ins.vo.offlineRewards = [
    { type: 'CURRENCY', code: 0, amount: 29_000 },
    { type: 'EXP', code: 0, amount: 1_180_000 },
    { type: 'ITEM', code: 1104, amount: 15 },
    { type: 'ITEM', code: 1102, amount: 15 },
  ];
  OfflineIdleRewardWin.openUI();
};
