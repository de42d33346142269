import { realmConditionOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';

const condition = realmConditionOf('MID_AUTUMN_BOX');

export default [
  ui('MID_AUTUMN_BOX', '月圆许愿', { condition, emblem: 'night-sky', type: 'LEFT_IN', sort: 102 }),
  ui('MID_AUTUMN_WISH', '月圆许愿|许愿', {
    emblem: 'night-sky',
    condition,
    box: 'MID_AUTUMN_BOX',
    sort: 10,
  }),
];
