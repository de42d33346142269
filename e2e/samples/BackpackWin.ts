import { BackpackWin } from '#model/bag/view/BackpackWin';
import type { Sample } from '../Sample';

/** The bag with everything that the local world puts into it. */
export const sample: Sample = async ({ login }) => {
  await login();
  BackpackWin.openUI();
};
