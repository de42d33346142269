import { Host } from '#engine/host/Host';
import { SdkFacade } from '#login/channel/SdkFacade';
import { journey, onMiniHost, REWARDS } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { SidebarRewardWin } from './view/SidebarRewardWin';

const onMiniGame = () => {
  Host.onMiniGame = true;
};

export const hints: Hints = {
  journeys: [
    onMiniHost(journey('FISSION_INVITE', '好友升级', 'MilestoneMarker#2/prizeCell')),
    onMiniHost(journey('SUBSCRIBE_GIFT', onMiniGame, 'SubscribeGiftWin/订阅', 'SubscribeGiftWin/领取')),
    onMiniHost(journey('ENSHRINE', () => SdkFacade.favorite(), 'CollectRewardWin/领取')),
    onMiniHost(journey('main', () => SidebarRewardWin.openUI(), 'SidebarRewardWin/去侧边栏', 'SidebarRewardWin/领取')),
    onMiniHost(
      journey(
        'FISSION_INVITE',
        'firstView/分享',
        'shareBtn',
        REWARDS,
        'firstView/inviteBtn',
        REWARDS,
        '每日邀请',
        'MilestoneMarker#1/prizeCell',
      ),
    ),
  ],
  windows: {
    ApplettInviteWin: onMiniHost(journey('FISSION_INVITE')),
    CollectRewardWin: onMiniHost(journey('ENSHRINE')),
  },
};
