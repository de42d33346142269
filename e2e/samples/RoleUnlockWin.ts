import { RoleUnlockWin } from '#features/profile/view/RoleUnlockWin';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  RoleUnlockWin.openUI(5);
};
