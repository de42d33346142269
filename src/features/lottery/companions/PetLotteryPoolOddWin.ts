import { component } from '#engine/scene/ClassRegistry';
import { PetLotteryPoolOddItem } from '#features/pet/summon/view/PetLotteryPoolOddItem';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitScroll } from '#ui/layout/bind';
import { repeat, scroll, title } from '#ui/layout/pieces';
import { oddsOf } from '../recruit/pools/LotteryPool';

const PetLotteryPoolOddWinH = bind(CBaseWin, {
  titleTF: title('概率一览'),
  panel: scroll({ grow: false }, { groupBox: repeat(() => PetLotteryPoolOddItem, { w: 560, gap: 8 }) }),
});

/** The odds of the companions. */
@component('PetLotteryPoolOddWin')
export class PetLotteryPoolOddWin extends PetLotteryPoolOddWinH {
  override onRefresh(chooseType: string): void {
    this.groupBox.show(oddsOf(chooseType), (group, odds) => group.show(odds));
    fitScroll(this.node, this.panel, 840);
  }
}
