import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CostSO } from '#model/reward/CostSO';
import { CorpsBusinessValueConfigLO as Value } from '#tables/guild/CorpsBusinessValueConfigLO';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { CorpsModule } from '../CorpsModule';
import { closeWithGuild } from '../closeWithGuild';
import { CorpsBargainEnterSceneH } from './CorpsBargainEnterScene.h';
import { CorpsBargainPendingWin } from './CorpsBargainPendingWin';
import { CorpsBusinessModule, type TreasureStep } from './CorpsBusinessModule';
import { CorpsBusinessMsg } from './CorpsBusinessMsg';
import { CorpsBusinessNetCmd } from './CorpsBusinessNetCmd';
import { closeWithTreasure } from './closeWithTreasure';

const ICON_SIZE = 42;
const FALL_MS = 1400;
const BUTTONS: Readonly<Record<TreasureStep, string>> = { bargain: '议价', buy: '购买', bought: '' };

const model = () => CorpsBusinessModule.ins;

/** The treasure of the day: every member may haggle once, and all pay what is left of the price. */
@component('CorpsBargainEnterScene')
export class CorpsBargainEnterScene extends CorpsBargainEnterSceneH {
  /** Opens with what the server says now. */
  static override openUI(): void {
    if (!model().isOpenTresaure(true)) return;
    const open = () => {
      if (!model().treasure) return;
      if (model().checkCanPurchase()) super.openUI();
      else App.tips.toast('今日购买次数达到上限');
    };
    CorpsBusinessNetCmd.ins.getCorpsTreasureInfo(ifStillHere(open));
  }

  override regView(): void {
    closeWithGuild(this);
    closeWithTreasure(this);
    this.regViewFun(model(), CorpsBusinessMsg.CORP_TREASURE_UPDATE, this.draw);
    this.regViewFun(model(), CorpsBusinessMsg.CORP_TREASURE_PRICE_CHANGE, this.dropPrice);
  }

  override onShow(): void {
    this.addClick(this.purchaseBtn, this.trade);
    this.addClick(this.detailBtn, () => CorpsBargainPendingWin.openUI());
    this.draw();
  }

  override onHide(): void {
    App.Tween.clearAll(this.jianPriceTF.node);
    this.jianPriceTF.visible = false;
  }

  /** For guides. */
  getDickerBtn() {
    return this.purchaseBtn;
  }

  private draw(): void {
    const { treasure, treasureLo, price, treasureState, bargainMembers, totalPrice } = model();
    if (!treasure || !treasureLo) return;
    const { endTime } = treasure;
    const slogan = Value.TREASURE_DESC ?? '';
    this.banner.show({ title: '珍宝阁', slogan, color: 'gold', emblem: 'open-treasure-chest', endTime });
    this.rewardBox.array = treasureLo.rewards?.parserList;
    this.priceImg.skin = priceIcon();
    this.costPiceTF.text = `${treasureLo.price}`;
    this.priceTF.text = `${price}`;
    this.totalNumTF.text = `${totalPrice}`;
    this.bargainHtml.text = `当前<color=#D35D5D>${bargainMembers.length}</color>/${CorpsModule.ins.memberNum}人累计议价`;
    this.bargainList.array = bargainMembers;
    this.purchaseBtn.text = BUTTONS[treasureState];
    this.purchaseBtn.visible = treasureState !== 'bought';
    this.drawImg.visible = treasureState === 'bought';
  }

  /** Shows how the last cut falls out of the price. */
  private dropPrice(): void {
    const { node } = this.jianPriceTF;
    App.Tween.clearAll(node);
    this.jianPriceTF.text = `${model().jianPrice}`;
    this.jianPriceTF.visible = true;
    Object.assign(node, { y: 24, alpha: 1 });
    App.Tween.to(node, { y: 72, alpha: 0 }, FALL_MS, 'quadOut', () => {
      this.jianPriceTF.visible = false;
    });
  }

  private trade(): void {
    if (model().treasureState === 'bargain') {
      CorpsBusinessNetCmd.ins.bargainPrice();
      return;
    }
    const { price, endTime } = model();
    const icon = `<img src='${priceIcon()}' width=32 height=32 />`;
    const hint = '<color=#6c646f><size=26>(建议所有帮派成员议价后购买)</size></color>';
    ConfirmWin.openTips(`确定花费${icon}<color=#2d9b3a>${price}</color>购买礼包?<br/>${hint}`, () => this.buy(endTime));
  }

  /**
   * The price may have fallen while the question stood there, an earlier purchase have come, or the treasure have given
   * way to the next day's.
   */
  private buy(askedUntil: number): void {
    const { price, endTime, treasureState } = model();
    const { type, code } = Value.TREASURE_COST ?? {};
    if (endTime !== askedUntil) App.tips.toast('珍宝阁已结束');
    else if (treasureState === 'buy' && type && new CostSO({ type, code: code ?? 0, amount: price }).isEnough(true)) {
      CorpsBusinessNetCmd.ins.buyTreasure(price);
    }
  }
}

function priceIcon(): string {
  return Value.TREASURE_COST?.parser?.getShowImg(ICON_SIZE, ICON_SIZE) ?? '';
}
