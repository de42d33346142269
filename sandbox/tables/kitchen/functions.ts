import { levelOf } from '#sandbox/functions/levels';
import { ui } from '../../functions/ui';

export default [
  ui('RICHMAN_COOK', '四方珍馔|珍馔', {
    emblem: 'camp-cooking-pot',
    level: levelOf('RICH_MAN_BOX'),
    box: 'RICH_MAN_BOX',
    sort: 30,
  }),
];
