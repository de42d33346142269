import { component } from '#engine/scene/ClassRegistry';
import { rewardRow } from '#model/cell/pieces';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType } from '#ui/layers/LayerType';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, countdown, image, label, richText, title, view } from '#ui/layout/pieces';
import { openSelector } from '#ui/openSelector';
import { ChargeCardType } from '../ChargeCardType';
import { MonthlyCardModule } from '../MonthlyCardModule';
import type { Card } from '../records';
import { CardFace } from './CardFace';
import { pressCardButton, showCardButton } from './cardButton';
import { permanentFrom } from './permanentFrom';

const SuperCardViewH = bind(CBaseWin, {
  titleTF: title('特权'),
  faceView: view(() => CardFace, { h: 208 }),
  descHtml: richText('', { w: 512 }),
  lineImg: image('divider', { w: 512, h: 16 }),
  rewardTitleTF: label('', { color: Look.fadedInk }),
  rewardList: rewardRow(),
  timeTF: countdown('$1', { color: Look.jade, format: permanentFrom(18_250, '永久有效') }),
  buyBtn: button('领取', { main: true }),
});

/** One card by itself, opened by the card's id as its UI id. */
@component('SuperCardView')
export class SuperCardView extends SuperCardViewH {
  private card: Card | undefined;

  /** Takes the card's row. */
  static override openUI(param: unknown): void {
    SuperCardView.openOn(LayerType.UI_UP, openSelector(param));
  }

  override regView(): void {
    this.regViewFun(MonthlyCardModule.ins, MonthlyCardModule.UPDATE_VIEW, this.showCard);
  }

  override onShow(): void {
    this.addClick(this.buyBtn, () => pressCardButton(this.card, this));
  }

  override onRefresh(card?: Card): void {
    this.card = card;
    this.showCard();
  }

  private showCard(): void {
    const { card } = this;
    if (!card) return;
    const isActive = MonthlyCardModule.ins.isActive(card.id);
    // A card that gives nothing at once shows what it will give every day.
    const daily = isActive || !card.buyRewards ? card.dailyRewards : undefined;
    const rewards = (daily ?? card.buyRewards)?.list ?? [];
    this.faceView.show(card, card.detailSkin);
    this.descHtml.text = card.descs?.join('<br/>') ?? '';
    this.rewardTitleTF.text = daily ? '每日获得奖励' : isActive ? '立即获得奖励(已领取)' : '立即获得奖励';
    this.rewardTitleTF.visible = this.rewardList.visible = rewards.length > 0;
    this.rewardList.array = rewards;
    showCardButton(this.buyBtn, card);
    const endTime = card.id === ChargeCardType.SUPER_CARD ? 0 : MonthlyCardModule.ins.getEndTime(card.id);
    this.timeTF.set(endTime, () => this.showCard());
    fitView(this.node);
  }
}
