import { ui } from '../../functions/ui';

export default [
  ui('JIANGHU_ORDER', '江湖悬赏', { emblem: 'wanted-notice', type: 'LEFT_IN', sort: 501, currencyTypes: ['3_1_true'] }),
  ui('JIANGHU_ORDER_APPLY', '招贤|申请'),
];
