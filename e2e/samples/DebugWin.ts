import { DebugFloatBtn } from '#features/debug/view/DebugFloatBtn';
import { DebugWin } from '#features/debug/view/DebugWin';
import type { Sample } from '../Sample';

/** The developer tools with the button that leads to them. */
export const sample: Sample = async ({ login }) => {
  await login();
  DebugFloatBtn.openView();
  DebugWin.openUI();
};
