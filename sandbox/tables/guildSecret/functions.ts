import { levelOf } from '../../functions/levels';
import { ui } from '../../functions/ui';

export default [ui('CORPS_SECRET', '帮派秘境', { emblem: 'cave-entrance', level: levelOf('CORPS'), box: 'CORPS' })];
