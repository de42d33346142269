import { ui } from '../../functions/ui';

export default [ui('TREASURE_BOX', '宝匣', { emblem: 'locked-chest', type: 'More', sort: 15 })];
