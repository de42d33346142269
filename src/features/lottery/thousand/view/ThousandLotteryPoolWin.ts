import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, list, title } from '#ui/layout/pieces';
import { chancesOf } from '../../common/chancesOf';
import { WishLotteryOddItem } from '../../recruit/view/WishLotteryOddItem';
import type { ThousandLotteryParser } from '../ThousandLotteryParser';
import { ThousandLotteryPoolOddWin } from './ThousandLotteryPoolOddWin';

const ThousandLotteryPoolWinH = bind(CBaseWin, {
  titleTF: title('本轮功法名录'),
  poolList: list(() => WishLotteryOddItem, { grid: true, h: 640, gap: 16 }),
  oddBtn: button('按星级查看'),
});

/** What this round of the thousand draws may give, the best first. */
@component('ThousandLotteryPoolWin')
export class ThousandLotteryPoolWin extends ThousandLotteryPoolWinH {
  private parser: ThousandLotteryParser | undefined;

  override onRefresh(parser: ThousandLotteryParser): void {
    this.parser = parser;
    this.addClick(this.oddBtn, this.openOdds);
    this.poolList.array = chancesOf(parser.curPoolHandBooks(), ({ odd }) => odd);
    this.poolList.scrollTo(0);
  }

  private openOdds(): void {
    if (this.parser?.isOpen()) ThousandLotteryPoolOddWin.openUI(this.parser);
  }
}
