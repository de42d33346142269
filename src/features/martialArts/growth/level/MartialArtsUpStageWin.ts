import { component } from '#engine/scene/ClassRegistry';
import { ClickInterval } from '#framework/time/ClickInterval';
import { AttrChangeList } from '#model/attribute/view/AttrChangeList';
import { CostList } from '#model/cell/CostList';
import { drawStep, STEP_SIZE, stepBadges } from '#model/quality/growthPieces';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, label, title, view } from '#ui/layout/pieces';
import { MartialArtsNetCmd } from '../../MartialArtsNetCmd';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { MartialArtsBaseCell } from '../../view/cell/MartialArtsBaseCell';
import { CardPicks } from '../materials/CardPicks';
import { CardCostRow } from '../materials/view/CardCostRow';
import { MartialArtsUpStageCostItem } from '../materials/view/MartialArtsUpStarCostItem';
import { NO_FEATURE } from '../view/GrowthResultScene';
import { openFeatures } from '../view/openFeatures';

const MartialArtsUpStageWinH = bind(CBaseWin, {
  titleTF: title('突破'),
  baseItem: view(() => MartialArtsBaseCell),
  stepBox: box(STEP_SIZE, stepBadges()),
  attrBox: view(() => AttrChangeList),
  skillItem: box({ w: 496, h: 56 }, { featureTF: label('', { x: 0, y: 0, w: 496, wrap: true }) }),
  extraBox: view(() => CardCostRow),
  costBox: view(() => CostList),
  sureBtn: button('突破', { main: true }),
});

/** Takes a card to its next stage, for items and for other cards. */
@component('MartialArtsUpStageWin')
export class MartialArtsUpStageWin extends MartialArtsUpStageWinH {
  private picks = new CardPicks();

  override onShow(): void {
    this.addClick(this.sureBtn, this.breakThrough);
    this.addClick(this.skillItem, () => openFeatures(this.card));
    this.extraBox.cellCls = MartialArtsUpStageCostItem;
  }

  override onRefresh(onlyId: number): void {
    this.picks = new CardPicks(onlyId);
    const { card } = this;
    if (!card) return;
    const rules = card.upgradVo;
    const feature = card.nextActivateFeatureLo(false)?.actualDesc;
    this.baseItem.setData(card);
    drawStep(this, `${card.stage}阶`, `${card.stage + 1}阶`);
    this.attrBox.array = rules.upStageAttrsCom();
    this.featureTF.text = feature || NO_FEATURE;
    this.featureTF.fontColor = feature ? Look.jade : Look.fadedInk;
    this.extraBox.visible = rules.extraCosts().length > 0;
    this.extraBox.setData(rules.extraCosts(), this.picks);
    this.costBox.visible = !!rules.stageCostLo?.costItems;
    this.costBox.setCosts(rules.stageCostLo?.costItems);
    fitView(this.node);
  }

  checkExtraCost(): boolean {
    return !this.getExtraCostBtn();
  }

  getExtraCostBtn() {
    return this.extraBox.firstShort();
  }

  getSureBtn() {
    return this.sureBtn;
  }

  private get card() {
    return MartialArtsModule.ins.martialArtsVoToOnlyId(this.picks.ownerId);
  }

  @ClickInterval(500)
  private breakThrough(): void {
    const rules = this.card?.upgradVo;
    if (!rules || rules.isStageLimit || rules.stageCostLo?.costItems?.isEnough(true) === false) return;
    const costIds = this.picks.paramsFor(rules.extraCosts());
    this.extraBox.setData(rules.extraCosts(), this.picks);
    if (!costIds) return;
    MartialArtsNetCmd.ins.stageUp(this.picks.ownerId, costIds.flat());
    this.closeSelf();
  }
}
