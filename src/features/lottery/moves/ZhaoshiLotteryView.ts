import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsZhaoshiWin } from '#features/martialArts/moves/view/MartialArtsZhaoshiWin';
import { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';
import { advertisedDraw, drawOrBuy } from '../recruit/draws';
import { bestOf, oddsOf } from '../recruit/pools/LotteryPool';
import { ZhaoshiLotteryMgr } from '../recruit/pools/ZhaoshiLotteryMgr';
import { fillCards } from '../recruit/result/DrawResultScene';
import type { DrawButton } from '../recruit/view/DrawButton';
import type { DrawSwitch } from '../recruit/view/DrawSwitch';
import { nextMoveRow, showMoveControls, toggleMoveSkip } from './moveControls';
import { ZhaoshiLotteryPoolOddWin } from './ZhaoshiLotteryPoolOddWin';
import { showMoves } from './ZhaoshiLotteryTenEffectScene';
import { ZhaoshiLotteryViewH } from './ZhaoshiLotteryView.h';

/** The tab of the moves: one button, which a switch makes draw one or ten. */
@component('ZhaoshiLotteryView')
export class ZhaoshiLotteryView extends ZhaoshiLotteryViewH {
  override onInit(): void {
    super.onInit();
    this.addClick(this.oneLotteryBtn, () => drawOrBuy(nextMoveRow(), showMoves));
    this.addClick(this.tenBtn, () => ZhaoshiLotteryMgr.ins.changeTenLotteryState());
    this.addClick(this.jumpBtn, toggleMoveSkip);
    this.addClick(this.probablityBtn, () => ZhaoshiLotteryPoolOddWin.openUI(this.chooseType));
    this.showPrizes();
  }

  getLotteryBtn(): DrawButton {
    return this.oneLotteryBtn;
  }

  getTenBtn(): DrawSwitch {
    return this.tenBtn;
  }

  protected override updateView(): void {
    const { pool } = ZhaoshiLotteryMgr.ins;
    const pity = `<outline color=#000 width=2>再领悟${pool.reDrawLotteryNum}次,</outline>`;
    this.descHtml.text = pity + (pool.manyLotteryLo?.desc ?? '');
    this.adBtn.setData(advertisedDraw(pool, showMoves));
    showMoveControls(this);
  }

  private get chooseType(): string {
    return ZhaoshiLotteryMgr.ins.pool.manyLotteryLo?.chooseType ?? '';
  }

  private showPrizes(): void {
    const best = bestOf(oddsOf(this.chooseType), ({ code }) => MartialArtsZhaoShiConfigLO.get(code));
    fillCards([this.prize2, this.prize3, this.prize1, this.prize4], best, (cell, kind) => {
      cell.setLoData(kind);
      this.addClick(cell, () => MartialArtsZhaoshiWin.openUI(kind, true));
    });
  }
}
