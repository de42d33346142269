import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, list, title } from '#ui/layout/pieces';
import { endlessSpeedRewLos } from '../tiers';
import { DemonTowerRewardList } from './DemonTowerRewardList';

const DemonTowerRewardWinH = bind(CBaseWin, {
  titleTF: title('快速挑战奖励'),
  descTF: label('每日首次快速挑战，可得所有已达成层数的奖励', { w: 560, wrap: true, color: Look.fadedInk }),
  rewardList: list(() => DemonTowerRewardList, { h: 640 }),
});

/** What the quick challenge pays for each completed layer. */
@component('DemonTowerRewardWin')
export class DemonTowerRewardWin extends DemonTowerRewardWinH {
  override onShow(): void {
    this.rewardList.array = endlessSpeedRewLos();
  }
}
