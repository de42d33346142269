import { ui } from '../../functions/ui';

export default [ui('ENDLESS', '大秘境', { emblem: 'mountain-cave', box: 'GAMEPLAY_LIST' })];
