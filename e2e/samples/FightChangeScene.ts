import { hostSources } from '#framework/core/hostSources';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { FightChangeScene } from '#ui/fight/FightChangeScene';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  const account = ModuleMgr.find('AccountModule');
  // In the first seconds after a login no change of the fight power is shown.
  if (account) account.loginTime = hostSources.steady() - 10_000;
  FightChangeScene.showEffectWin(125000, 5000);
  await TimeWaitFor.WaitForMS(600);
};
