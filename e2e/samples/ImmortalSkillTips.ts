import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  const levels = [1, 2, 3, 4, 5].map((level) => ({
    level,
    name: '清风引',
    icon: 'skill_wind',
    desc: `开场时全队身法提高${level * 4}%，`,
    buffDesc: `持续${level + 2}个回合。`,
  }));
  const immortal = { skillDesc: '仙人随行，清风自来。' };
  await TipsMgr.show(root, TipsType.IMMORTAL_SKILL_VIEW, immortal, levels[1], levels);
};
