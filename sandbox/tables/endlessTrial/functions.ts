import { ui } from '../../functions/ui';

export default [ui('ENDLESS', '大秘境', { emblem: 'cave-entrance', box: 'GAMEPLAY_LIST' })];
