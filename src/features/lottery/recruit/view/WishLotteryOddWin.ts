import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitScroll } from '#ui/layout/bind';
import { repeat, scroll, title } from '#ui/layout/pieces';
import { LotteryModule } from '../LotteryModule';
import { shownChances } from '../odds';
import { oddsOf } from '../pools/LotteryPool';
import { WishLotteryOddItem } from './WishLotteryOddItem';

const WishLotteryOddWinH = bind(CBaseWin, {
  titleTF: title('概率一览'),
  panel: scroll(
    { grow: false },
    { rewardBox: repeat(() => WishLotteryOddItem, { flow: 'grid', w: 544, columns: 4, gap: 16 }) },
  ),
});

/** The odds of a camp's pool or a wish pool, reward by reward. */
@component('WishLotteryOddWin')
export class WishLotteryOddWin extends WishLotteryOddWinH {
  override onRefresh(type: string): void {
    const [odds] = oddsOf(LotteryModule.ins.pool(type).firstLo?.chooseType);
    this.rewardBox.show(odds ? shownChances(odds) : [], (item, chance) => {
      item.setData(chance);
      item.baseItem.allowClick(false);
    });
    fitScroll(this.node, this.panel, 744);
  }
}
