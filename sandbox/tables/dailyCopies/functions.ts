import { levelOf } from '../../functions/levels';
import { ui } from '../../functions/ui';

export default [
  ui('COPIES_BREAK', '六扇门试炼', { emblem: 'manacles', box: 'GAMEPLAY_LIST' }),
  ui('COPIES', '日常历练', { emblem: 'manacles', level: levelOf('COPIES_BREAK') }),
];
