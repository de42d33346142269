import { ui } from '../../functions/ui';

export default [
  ui('WELFARE_BOX', '福利', { emblem: 'shiny-purse', type: 'RIGHT_OUT', sort: 20 }),
  ui('SIGN', '签到', { emblem: 'brush-ink', box: 'WELFARE_BOX', sort: 10, linkRedPointID: 'SIGN_RED' }),
  ui('SELECT_SIGN', '群侠赠礼|赠礼', { emblem: 'scroll-brush', box: 'WELFARE_BOX', sort: 30 }),
  ui('DAY_SIGN_2', '八日登录', { emblem: 'asian-lantern', type: 'RIGHT_IN', sort: 2 }),
  ui('LOOP_SIGN', '七日之约', { emblem: 'cycle', type: 'RIGHT_IN', sort: 3 }),
];
