import { levelOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';

export default [
  ui('MID_AUTUMN_BOX', '月圆许愿', { emblem: 'moon-orbit', type: 'LEFT_IN', sort: 32 }),
  ui('MID_AUTUMN_WISH', '月圆许愿|许愿', {
    emblem: 'moon-orbit',
    level: levelOf('MID_AUTUMN_BOX'),
    box: 'MID_AUTUMN_BOX',
    sort: 10,
  }),
];
