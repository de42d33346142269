import { DebugRewardWin } from '#features/debug/tools/view/DebugRewardWin';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  DebugRewardWin.openUI();
};
