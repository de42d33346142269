import { ui } from '#sandbox/functions/ui';
import { SWEEP_LEVEL } from './mainLine';

export default [
  ui('MAINLINE_PASS_ENTER', '关卡', { emblem: 'mountain-road', type: 'More', sort: 70 }),
  ui('HANG_SWEEP', '挂机加速', { emblem: 'hourglass', level: SWEEP_LEVEL }),
];
