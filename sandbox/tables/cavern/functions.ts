import { ui } from '../../functions/ui';

export default [ui('CAVERN', '洞窟寻宝', { emblem: 'cave-entrance', box: 'GAMEPLAY_LIST' })];
