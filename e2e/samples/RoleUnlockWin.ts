import { RoleUnlockWin } from '#features/profile/dress/RoleUnlockWin';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  RoleUnlockWin.openUI(1301);
};
