import { CommonViewMonsterWin } from '#battle/view/hud/preview/CommonViewMonsterWin';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  CommonViewMonsterWin.openUI(1040);
};
