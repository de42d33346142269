import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { CreateRoleScene } from '#login/role/view/CreateRoleScene';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  CreateRoleScene.openUI(() => {});
  await TimeWaitFor.WaitForMS(1500);
};
