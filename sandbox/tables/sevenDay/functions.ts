import { ui } from '../../functions/ui';

export default [ui('SEVEN_DAY', '七日狂欢|狂欢', { emblem: 'drum', box: 'WELFARE_BOX', sort: 20 })];
