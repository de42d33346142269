import { ui } from '../../functions/ui';

export default [ui('TOWER', '试炼塔', { emblem: 'gate-tower', box: 'GAMEPLAY_LIST' })];
