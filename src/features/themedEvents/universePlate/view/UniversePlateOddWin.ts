import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { chancesOf } from '#features/lottery/common/chancesOf';
import { WishLotteryOddItem } from '#features/lottery/recruit/view/WishLotteryOddItem';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { countdown, list, title } from '#ui/layout/pieces';
import { openPlate } from '../TurntableParser';

const UniversePlateOddWinH = bind(CBaseWin, {
  titleTF: title('概率说明'),
  timeTF: countdown('剩余时间：$1', { color: Look.fadedInk }),
  list: list(() => WishLotteryOddItem, { grid: true, h: 560, gap: 16 }),
});

/** What the plate may give, the grand prize last. */
@component('UniversePlateOddWin')
export class UniversePlateOddWin extends UniversePlateOddWinH {
  static override openUI(): void {
    if (openPlate()) super.openUI();
  }

  override regView(): void {
    watchActivities(this, this.closeIfOver);
  }

  override onShow(): void {
    const parser = openPlate();
    this.list.array = chancesOf(parser?.getRewardLosSort() ?? [], ({ pro }) => pro);
    this.list.scrollTo(0);
    this.timeTF.set(parser?.endTime, () => this.closeSelf());
  }

  private closeIfOver(): void {
    if (!openPlate()) this.closeSelf();
  }
}
