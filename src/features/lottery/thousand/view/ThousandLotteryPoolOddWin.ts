import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { repeat, scroll, title } from '#ui/layout/pieces';
import { chancesOf } from '../../common/chancesOf';
import { oddsGroupOf } from '../../recruit/view/OddsGroup';
import { WishLotteryOddItem } from '../../recruit/view/WishLotteryOddItem';
import type { ThousandLotteryParser } from '../ThousandLotteryParser';

/** The martial arts of one star with their chances. */
@component('ThousandLotteryPoolOddItem')
class ThousandLotteryPoolOddItem extends oddsGroupOf(() => WishLotteryOddItem) {}

const ThousandLotteryPoolOddWinH = bind(CBaseWin, {
  titleTF: title('星级一览'),
  panel: scroll({ h: 800 }, { groupBox: repeat(() => ThousandLotteryPoolOddItem, { w: 560, gap: 8 }) }),
});

/** The pool of this round of the thousand draws, by star. */
@component('ThousandLotteryPoolOddWin')
export class ThousandLotteryPoolOddWin extends ThousandLotteryPoolOddWinH {
  override onRefresh(parser: ThousandLotteryParser): void {
    this.groupBox.show(parser.curPoolHandBook(), (group, { star, rows }) =>
      group.showGroup(star ? `${star}星` : '', '', chancesOf(rows)),
    );
    this.panel.scrollToTop();
  }
}
