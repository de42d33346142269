import { HelpWin } from '#ui/frames/HelpWin';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  HelpWin.openUI('BACKPACK_HELP');
};
