import { ui } from '../../functions/ui';

export default [
  ui('EMAIL', '邮件', { emblem: 'envelope', type: 'More', sort: 20, currencyTypes: [] }),
  ui('EMAIL_SYSTEM', '系统', { emblem: 'envelope' }),
  ui('EMAIL_DAILY', '日常', { emblem: 'scroll-brush' }),
];
