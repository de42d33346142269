import { CreateRoleScene } from '#login/view/CreateRoleScene';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  CreateRoleScene.openUI(() => {});
};
