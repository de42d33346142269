import { component } from '#engine/scene/ClassRegistry';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { box, button, label } from '#ui/layout/pieces';
import { Deal } from '../../recruit/result/Deal';
import { fillCards } from '../../recruit/result/DrawResultScene';
import { HeroLotteryEffectItem } from '../../recruit/result/HeroLotteryEffectItem';
import { BUTTON_ROW, CARD_AREA, listTen, resultCover, resultHead, tenCards } from '../../recruit/result/resultPieces';
import { ON_NIGHT } from '../../recruit/view/pieces';

const ThousandLotteryTenWinH = bind(
  CBaseWin,
  {
    ...resultHead(),
    cardBox: box(
      CARD_AREA,
      tenCards(() => HeroLotteryEffectItem),
    ),
    hintTF: label('三组之中只可领取一组', { x: 0, y: -384, ...ON_NIGHT }),
    backBtn: button('返回', { x: 0, y: BUTTON_ROW.y, h: 96 }),
    coverBox: resultCover(),
  },
  { frame: 'none', w: 720, h: 1280 },
);

/** The cards of one slot. A window, though it fills the screen: it has to lie over that of the slots. */
@component('ThousandLotteryTenWin')
export class ThousandLotteryTenWin extends ThousandLotteryTenWinH {
  private readonly deal = new Deal();

  override get newsBelow() {
    return this.headBox;
  }

  override onShow(): void {
    this.titleTF.text = '本组功法';
    this.addClick(this.backBtn, this.closeSelf);
    this.addClick(this.coverBox, () => this.deal.end());
  }

  override onRefresh(rewards: readonly RewardRecord[]): void {
    this.deal.end();
    const cards = fillCards(listTen<HeroLotteryEffectItem>(this), rewards, (card, reward) => card.setData(reward));
    this.showCover(true);
    this.deal.play(cards, () => this.showCover(false));
  }

  override onHide(): void {
    this.deal.end();
  }

  private showCover(isCovered: boolean): void {
    this.coverBox.visible = isCovered;
    this.backBtn.visible = !isCovered;
  }
}
