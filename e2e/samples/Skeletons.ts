import { SpineAnimation } from '#ui/spine/SpineAnimation';
import type { Sample } from '../Sample';

const ROWS: readonly (readonly [skeleton: string, animation: string])[][] = [
  [
    ['role_jian', 'idle'],
    ['hero_dao_lady', 'attack'],
    ['role_qiang', 'run'],
  ],
  [
    ['monster_1', 'idle'],
    ['pet_1', 'idle'],
    ['pet_2', 'run'],
    ['hero_quan', 'skill_4'],
  ],
  [
    ['fx_shengji', 'loop'],
    ['fx_common_pzk07', 'zi'],
    ['fx_guang', 'loop'],
    ['jianzhu_1', 'loop'],
  ],
  [
    ['gongxinhuode', 'loop'],
    ['huaban', 'loop'],
    ['yun', 'loop'],
  ],
];

export const sample: Sample = async ({ root }) => {
  const loads: Promise<unknown>[] = [];
  ROWS.forEach((row, line) => {
    row.forEach(([skeleton, animation], i) => {
      const figure = new SpineAnimation();
      root.addChildLast(figure.pos(((i + 0.5) / row.length - 0.5) * 700, 330 - line * 270));
      figure.playAni(animation, true);
      loads.push(figure.initByUrl(skeleton));
    });
  });
  await Promise.all(loads);
};
