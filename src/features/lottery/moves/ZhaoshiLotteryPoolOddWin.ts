import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitScroll } from '#ui/layout/bind';
import { repeat, scroll, title } from '#ui/layout/pieces';
import { allChances } from '../recruit/odds';
import { oddsOf } from '../recruit/pools/LotteryPool';
import type { OddsRow } from '../recruit/records';
import { oddsGroupOf } from '../recruit/view/OddsGroup';
import { ZhaoshiLotteryPoolOddRewardItem } from './ZhaoshiLotteryPoolOddRewardItem';

/** All moves of one quality. */
@component('ZhaoshiLotteryPoolOddItem')
export class ZhaoshiLotteryPoolOddItem extends oddsGroupOf(() => ZhaoshiLotteryPoolOddRewardItem) {
  show(row: OddsRow): void {
    this.showGroup(row.name, StringUtil.num2Per(row.odd), allChances(row));
  }
}

const ZhaoshiLotteryPoolOddWinH = bind(CBaseWin, {
  titleTF: title('概率一览'),
  panel: scroll({ grow: false }, { groupBox: repeat(() => ZhaoshiLotteryPoolOddItem, { w: 560, gap: 8 }) }),
});

/** The odds of the moves. */
@component('ZhaoshiLotteryPoolOddWin')
export class ZhaoshiLotteryPoolOddWin extends ZhaoshiLotteryPoolOddWinH {
  override onRefresh(chooseType: string): void {
    this.groupBox.show(oddsOf(chooseType), (group, odds) => group.show(odds));
    fitScroll(this.node, this.panel, 840);
  }
}
