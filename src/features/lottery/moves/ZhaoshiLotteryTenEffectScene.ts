import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { box, column, row, view } from '#ui/layout/pieces';
import { drawOrBuy } from '../recruit/draws';
import { LotteryModule } from '../recruit/LotteryModule';
import type { OnDrawn } from '../recruit/LotteryNetCmd';
import { ZhaoshiLotteryMgr } from '../recruit/pools/ZhaoshiLotteryMgr';
import type { DrawRow, LotteryResult } from '../recruit/records';
import { DrawResultScene, fillCards } from '../recruit/result/DrawResultScene';
import {
  backButton,
  CARD_AREA,
  listTen,
  oneCard,
  resultCover,
  resultHead,
  spotlight,
  tenCards,
} from '../recruit/result/resultPieces';
import { splitRewards } from '../recruit/splitRewards';
import { DrawButton } from '../recruit/view/DrawButton';
import { drawSwitch } from '../recruit/view/pieces';
import { drawnMoves } from './moveCards';
import { nextMoveRow, showMoveControls, toggleMoveSkip } from './moveControls';
import { ZhaoshiLotteryEffectItem } from './ZhaoshiLotteryEffectItem';
import { ZhaoshiLotteryEffectView } from './ZhaoshiLotteryEffectView';

const card = () => ZhaoshiLotteryEffectItem;

const ZhaoshiLotteryTenEffectSceneH = bind(DrawResultScene, {
  ...resultHead(),
  aniView: view(() => ZhaoshiLotteryEffectView, { x: 0, y: 40, visible: false }),
  oneBox: box(CARD_AREA, { ...spotlight(), item1: oneCard(card) }),
  tenBox: box(CARD_AREA, tenCards(card)),
  btnBox: column(
    { x: 0, y: -464, gap: 8 },
    {
      switchBox: row({ gap: 64 }, { jumpBtn: drawSwitch('跳过动画'), tenBtn: drawSwitch('十连领悟') }),
      bottomBox: row({ gap: 32 }, { backBtn: backButton(), oneLotteryBtn: view(() => DrawButton) }),
    },
  ),
  coverBox: resultCover(),
});

export const showMoves: OnDrawn = (result, row) => ZhaoshiLotteryTenEffectScene.openUI(result, row);

/** The effect of a draw of moves, and then its one or ten cards. It stays for the next draw. */
@component('ZhaoshiLotteryTenEffectScene')
export class ZhaoshiLotteryTenEffectScene extends ZhaoshiLotteryTenEffectSceneH {
  override useSceneStack = false;

  override onInit(): void {
    this.addClick(this.bgImg, this.closeSelf);
    this.addClick(this.oneLotteryBtn, () => drawOrBuy(nextMoveRow(), showMoves));
    this.addClick(this.tenBtn, () => ZhaoshiLotteryMgr.ins.changeTenLotteryState());
    this.addClick(this.jumpBtn, toggleMoveSkip);
  }

  override onRefresh(result: LotteryResult, row: DrawRow): void {
    this.headBox.visible = this.oneBox.visible = this.tenBox.visible = this.rewardBox.visible = false;
    const dealCards = () => this.dealCards(result, row);
    if (LotteryModule.ins.isAniJump(row.type)) dealCards();
    else this.aniView.onUpdata(dealCards);
  }

  protected override skip(): void {
    this.aniView.end();
    super.skip();
  }

  protected override showPrice(): void {
    showMoveControls(this);
  }

  private dealCards(result: LotteryResult, row: DrawRow): void {
    const isOne = row.actions === 1;
    this.headBox.visible = true;
    this.showGift(splitRewards(result.rewardResult, row).fixed);
    (isOne ? this.oneBox : this.tenBox).visible = true;
    const cards = isOne ? [this.item1] : listTen<ZhaoshiLotteryEffectItem>(this);
    this.deal(
      fillCards(cards, drawnMoves(result), (item, move) => item.setData(move)),
      'zhaoshipai_up_card',
    );
  }
}
