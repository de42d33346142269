import { ui } from '../../functions/ui';

export default [ui('SEVEN_DAY', '七日狂欢', { emblem: 'dragon-head', level: 8, box: 'WELFARE_BOX', sort: 20 })];
