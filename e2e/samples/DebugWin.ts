import { DebugWin } from '#features/debug/tools/index';
import type { Sample } from '../Sample';

/** The client loads the developer tools late, so their windows are not among its registered views. */
export const sample: Sample = async ({ login }) => {
  await login();
  DebugWin.openUI();
};
