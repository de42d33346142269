import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { followOwned } from '#model/followOwned';
import { stagePicture } from '#model/quality/stage';
import { GemstoneLevelConfigLO } from '#tables/gemstone/GemstoneLevelConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, redDot, row, view } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { CountStepper } from '../../compose/view/CountStepper';
import { forge } from '../../compose/view/forge';
import { type GemLevel, levelsOf } from '../../model/gemRows';
import { GemstoneDetailTips } from '../../tips/GemstoneDetailTips';
import { EquipGemstoneCompositeMgr } from '../EquipGemstoneCompositeMgr';
import { EquipGemstoneModel } from '../EquipGemstoneModel';
import { EquipGemstoneMsg } from '../EquipGemstoneMsg';
import { EquipGemstoneSelectMgr } from '../EquipGemstoneSelectMgr';
import { GemstoneCompositeTypeView } from './GemstoneCompositeTypeView';
import { GemstonePutItem } from './GemstonePutItem';

const GemstoneCompositeViewH = bind(
  CBaseView,
  {
    bodyBox: row(
      { grow: true, gap: 8 },
      { navbar: view(() => GemstoneCompositeTypeView, { fill: true }), deployBox: forge(() => GemstonePutItem, 472) },
    ),
    stepper: view(() => CountStepper),
    bottomBox: row(
      { gap: 24 },
      {
        oneKeyPutBtn: button('一键放入', {}, { putRed: redDot() }),
        compositeBtn: button('合成', { main: true, w: 280, h: 88 }, { redImg: redDot() }),
      },
    ),
  },
  { w: 640, h: 976, gap: 16 },
);

/** The tab that makes gems. Every showing begins with the first recipe. */
@component('GemstoneCompositeView')
export class GemstoneCompositeView extends GemstoneCompositeViewH {
  private recipe: GemLevel | undefined;
  private count = 1;

  override regView(): void {
    this.regViewFun(EquipGemstoneSelectMgr.ins, EquipGemstoneSelectMgr.GEMSTONE_COMPOSITE_PUT, this.showDeployBox);
    this.regViewFun(EquipGemstoneModel.ins, EquipGemstoneMsg.GEMSTONE_GET, this.showDeployBox);
    this.regViewFun(EquipGemstoneModel.ins, EquipGemstoneMsg.GEMSTONE_UPDATE, this.showDeployBox);
    followOwned(this, this.showDeployBox);
  }

  override onShow(): void {
    this.addClick(
      this.compositeBtn,
      () => this.recipe && EquipGemstoneCompositeMgr.ins.compose(this.recipe, this.count),
    );
    this.addClick(this.oneKeyPutBtn, this.putOneKey);
    this.addClick(this.gemItem, this.showDetail);
    this.stepper.onStep = (step) => this.stepCount(step);
    this.navbar.onLevel = (recipe) => this.choose(recipe);
    this.navbar.onKind = (kindId) => this.chooseKind(kindId);
  }

  onUpdate(): void {
    this.chooseKind(GemstoneLevelConfigLO.getAll()[0]?.baseId ?? 0);
  }

  private get isDouble(): boolean {
    return !!this.recipe && !EquipGemstoneCompositeMgr.ins.isDefaultPush(this.recipe);
  }

  private chooseKind(kindId: number): void {
    this.choose(levelsOf(kindId)[0]);
    this.navbar.scrollToKind(kindId);
  }

  private choose(recipe: GemLevel | undefined): void {
    this.recipe = recipe;
    this.count = 1;
    EquipGemstoneCompositeMgr.ins.clearCompsite();
    this.showDeployBox();
  }

  private showDeployBox(): void {
    const { recipe, count } = this;
    if (!recipe) return;
    const cells = EquipGemstoneCompositeMgr.ins;
    const inputs = cells.inputsOf(recipe, count);
    this.navbar.updateNav(recipe, recipe.baseId);
    this.stageImg.skin = stagePicture(recipe.quality);
    this.gemItem.setData(recipe);
    this.setRateBox(recipe.successRate);
    this.stepper.showCount(count);
    this.redImg.visible = cells.checkRed(recipe);
    this.putRed.visible = this.redImg.visible && inputs.includes(undefined);
    [this.costItem1, this.costItem2, this.costItem3].forEach((cell, index) => {
      if (this.isDouble) cell.setPut(inputs[index], index, recipe);
      else cell.setCost(inputs[index]);
    });
  }

  private setRateBox(rate: number): void {
    this.rateTF.text = rate ? `合成成功率: ${StringUtil.num2Per2(rate)}` : '';
  }

  private stepCount(step: number): void {
    if (this.isDouble) App.tips.toast('双属性只能单次合成');
    else this.count = Math.max(1, this.count + step);
    this.showDeployBox();
  }

  private putOneKey(): void {
    if (!this.recipe || !this.isDouble) {
      App.tips.toast('已自动放入');
      return;
    }
    const onlyIds = EquipGemstoneCompositeMgr.ins.getOneKeyPutIds(this.recipe);
    if (onlyIds.length === 0) App.tips.toast('没有可以合成的材料');
    for (const [cell, onlyId] of onlyIds.entries()) EquipGemstoneCompositeMgr.ins.addCompsite(cell, onlyId);
    this.showDeployBox();
  }

  private showDetail(): void {
    const { recipe } = this;
    if (recipe) void TipsMgr.show(this.gemItem, GemstoneDetailTips, recipe);
  }
}
