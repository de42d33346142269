import { SkillBuffTips } from '#ui/tips/SkillBuffTips';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  await TipsMgr.show(root, SkillBuffTips, '前排可替后排承受三成伤害，倒下后由下一位补上。');
};
