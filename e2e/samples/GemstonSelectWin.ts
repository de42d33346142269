import { GemstonSelectWin } from '#features/gemstone/equip/view/GemstonSelectWin';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  GemstonSelectWin.openUI(1, 1);
};
