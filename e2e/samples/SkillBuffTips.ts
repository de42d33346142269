import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  await TipsMgr.show(root, TipsType.SKILL_BUFF_TIPS, '前排可替后排承受三成伤害，倒下后由下一位补上。');
};
