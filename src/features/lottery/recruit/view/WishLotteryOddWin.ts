import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { LotteryModule } from '../LotteryModule';
import { shownChances } from '../odds';
import { oddsOf } from '../pools/LotteryPool';
import { WishLotteryOddItem } from './WishLotteryOddItem';

const WishLotteryOddWinH = bind(CBaseWin, {
  titleTF: title('概率一览'),
  list: list(() => WishLotteryOddItem, { grid: true, h: 560, gap: 16, empty: '暂无概率' }),
});

/** The odds of a camp's pool or a wish pool, reward by reward. */
@component('WishLotteryOddWin')
export class WishLotteryOddWin extends WishLotteryOddWinH {
  override onRefresh(type: string): void {
    const [odds] = oddsOf(LotteryModule.ins.pool(type).firstLo?.chooseType);
    const chances = odds ? shownChances(odds) : [];
    this.list.renderHandler = (item: WishLotteryOddItem, index: number) => {
      item.setData(this.list.getItem(index));
      item.baseItem.allowClick(false);
    };
    this.list.array = chances;
    this.list.scrollToTop();
  }
}
