import { rows } from '#tables/core/TableWriter';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';

export default rows(HelpConfigLO, [
  {
    id: 'LUCKY_WHEEL_HELP',
    desc: '幸运转盘',
    content: '外圈定奖励，内圈定倍数。每日可观看广告免费转动；当日充值达到档位可得鸿运铜钱，打开转盘时自动领取。',
  },
  {
    id: 'RISE_STEADILY_HELP',
    desc: '步步高升',
    content:
      '每充值1元得10积分，每次挑战首领、领取每日礼包得5积分。登上新的一阶即可领奖；最高一阶每日另有一份免费礼包。',
  },
  {
    id: 'CUT_AKNIFE_HELP',
    desc: '砍一刀',
    content: '把砍价卡分享到聊天频道，每位侠士可帮你砍一刀。随时可按当前价格购买，每期限购一次。',
  },
]);
