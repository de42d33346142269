import { component } from '#engine/scene/ClassRegistry';
import { ClickInterval } from '#framework/time/ClickInterval';
import { followOwned } from '#model/followOwned';
import { MartialArtsMsg as Msg } from '../../MartialArtsMsg';
import { artsStarLo } from '../../model/cardAttrs';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { MartialArtsSelectMgr } from '../MartialArtsSelectMgr';
import { CardPicks } from '../materials/CardPicks';
import { openFeatures } from '../view/openFeatures';
import { MartialArtsStarViewH } from './MartialArtsStarView.h';

/** The level limit of its star, and that of the next. */
function levelLine({ baseId, star, starVo, upgradVo }: MartialArtsVoData): string {
  const next = !starVo.isStarLimit && artsStarLo(baseId, star + 1);
  const line = `等级上限提升至<color=#2E8551>${upgradVo.starLevel}</color>`;
  return next ? `${line}，${next.star}星为<color=#2E8551>${next.maxLevel}</color>` : line;
}

/** The tab on which the selected card gains stars. */
@component('MartialArtsStarView')
export class MartialArtsStarView extends MartialArtsStarViewH {
  private picks = new CardPicks();

  override regView(): void {
    this.regViewFun(MartialArtsModule.ins, Msg.MARTIAL_ARTS_GET_OR_RECOVER, this.updateView);
    // A level may arrive when the player has already turned from its tab to this one.
    this.regViewFun(MartialArtsModule.ins, Msg.MARTIAL_ARTS_UPSTAGE_CHANGE, this.updateView);
    this.regViewFun(MartialArtsModule.ins, Msg.MARTIAL_ARTS_BACK_CHANGE, this.updateView);
    this.regViewFun(MartialArtsSelectMgr.ins, Msg.MARTIAL_ARTS_SELECT_CHANGE, this.onUpdate);
    followOwned(this, this.updateCosts);
  }

  override onShow(): void {
    this.addClick(this.upgradBtn, this.starUp);
    this.addClick(this.texingBtn, () => openFeatures(this.card));
  }

  /** Starts over with the default picks. */
  onUpdate(): void {
    this.picks = this.card?.starVo.defaultSelectCost() ?? new CardPicks();
    this.updateView();
    this.descPanel.scrollToTop();
  }

  checkExtraCost(): boolean {
    return !this.getExtraCostBtn();
  }

  getExtraCostBtn() {
    return this.upStarCostBox.firstShort();
  }

  getUpStarBtn() {
    return this.upgradBtn;
  }

  private get card(): MartialArtsVoData | undefined {
    return MartialArtsSelectMgr.ins.cardOn(this);
  }

  private updateView(): void {
    const { card } = this;
    if (!card) return;
    const rules = card.starVo;
    const isFull = rules.isStarLimit;
    const attrs = rules.upStarTotalAttrs();
    this.upgradBtn.text = isFull ? '已满星' : '升星';
    this.upgradBtn.gray = isFull;
    this.starStep.setData(card.star, isFull ? undefined : card.star + 1);
    this.contentBox.visible = !isFull;
    this.maxLevelBox.visible = isFull;
    this.attrBox.visible = attrs.length > 0;
    this.attrBox.show(attrs, (item, change) => item.show(change));
    this.levelDescItem.setData(levelLine(card));
    this.featureDescItem.setData(rules.featureDesc());
    this.texingBtn.visible = card.isHaveFeature();
    this.updateCosts();
  }

  private updateCosts(): void {
    const { card } = this;
    if (!card) return;
    this.upStarCostBox.setData(card.starVo.upStarCosts, this.picks);
    this.costBox.setCosts(card.starLo?.costs);
  }

  @ClickInterval(500)
  private starUp(): void {
    this.card?.starVo.starUp(this.picks);
    this.updateCosts();
  }
}
