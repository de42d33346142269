import { ui } from '#sandbox/functions/ui';
import { IMMORTAL_LEVEL } from './immortals';

export default [
  ui('IMMORTAL', '仙缘', { emblem: 'lotus', level: IMMORTAL_LEVEL, box: 'CULTIVATE_ENTER', unlock: true }),
];
