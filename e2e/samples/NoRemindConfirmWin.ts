import { NoRemindConfirmWin } from '#ui/windows/NoRemindConfirmWin';
import { NoRemindType } from '#ui/windows/NoRemindType';
import type { Sample } from '../Sample';

export const sample: Sample = () => {
  NoRemindConfirmWin.openUIView(NoRemindType.EQUIP, '替换后原有的装备会被分解，是否替换？', null);
};
