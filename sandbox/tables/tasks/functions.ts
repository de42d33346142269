import { ui } from '#sandbox/functions/ui';
import { REALM_LEVEL } from './realms';

const TAB = { currencyTypes: [] };

export default [
  ui('DAILY_TASK_ENTER', '日常', { emblem: 'scroll-brush', type: 'RIGHT_OUT', sort: 10 }),
  ui('DAILY_TASK', '每日任务|每日', { ...TAB, emblem: 'sunrise', linkRedPointID: 'DAILY_TASK_RED' }),
  ui('WEEKLY_TASK', '每周任务|每周', { ...TAB, emblem: 'moon', linkRedPointID: 'WEEKLY_TASK_RED' }),
  ui('DAILY_THUNK', '主线任务|主线', { ...TAB, emblem: 'mountain-road', linkRedPointID: 'DAILY_THUNK_RED' }),
  ui('DAILY_CALENDAR', '江湖日历|日历', { ...TAB, emblem: 'calendar' }),
  ui('BOUNDARY', '境界', { emblem: 'meditation', level: REALM_LEVEL }),
];
