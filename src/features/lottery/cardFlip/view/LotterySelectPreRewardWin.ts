import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { chancesOf } from '../../common/chancesOf';
import { WishLotteryOddItem } from '../../recruit/view/WishLotteryOddItem';
import type { LotterySelectParser } from '../LotterySelectParser';

const LotterySelectPreRewardWinH = bind(CBaseWin, {
  titleTF: title('奖励预览'),
  rewardList: list(() => WishLotteryOddItem, { grid: true, h: 560, gap: 16, grow: false }),
});

/** What lies under the cards beside the chosen grand prize. */
@component('LotterySelectPreRewardWin')
export class LotterySelectPreRewardWin extends LotterySelectPreRewardWinH {
  override onRefresh(parser: LotterySelectParser): void {
    this.rewardList.array = chancesOf(parser.getLOs(false));
    this.rewardList.scrollTo(0);
  }
}
