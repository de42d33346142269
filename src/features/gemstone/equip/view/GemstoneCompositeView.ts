import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { followOwned } from '#model/followOwned';
import { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import { GemstoneLevelConfigLO } from '#tables/gemstone/GemstoneLevelConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, image, row, view } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import { CountStepper } from '../../compose/view/CountStepper';
import { forge } from '../../compose/view/forge';
import { RecipeNav } from '../../compose/view/RecipeNav';
import { type GemLevel, levelsOf } from '../../model/gemRows';
import { EquipGemstoneCompositeMgr } from '../EquipGemstoneCompositeMgr';
import { EquipGemstoneModel } from '../EquipGemstoneModel';
import { EquipGemstoneMsg } from '../EquipGemstoneMsg';
import { EquipGemstoneSelectMgr } from '../EquipGemstoneSelectMgr';
import { GemstonePutItem } from './GemstonePutItem';

const HEIGHT = 760;

const GemstoneCompositeViewH = bind(
  CBaseView,
  {
    bodyBox: row(
      { gap: 8 },
      { navbar: view(() => RecipeNav, { h: HEIGHT }), forgeBox: forge(() => GemstonePutItem, 472, HEIGHT) },
    ),
    stepper: view(() => CountStepper),
    bottomBox: row(
      { gap: 24 },
      {
        oneKeyPutBtn: button('一键放入'),
        compositeBtn: button(
          '合成',
          { main: true, w: 280, h: 88 },
          { redImg: image('red_dot', { w: 28, h: 28, wtop: -8, wright: -8 }) },
        ),
      },
    ),
  },
  { w: 640, h: 976, gap: 24 },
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
    this.navbar.levelText = (level) => `${StringUtil.getChineseNum(level)}级`;
    this.navbar.isRed = (recipe) => EquipGemstoneCompositeMgr.ins.checkRed(recipe);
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
    this.gemItem.setData(recipe);
    this.rateTF.text = recipe.successRate ? `合成成功率: ${StringUtil.num2Per2(recipe.successRate)}` : '';
    this.stepper.showCount(count);
    this.redImg.visible = cells.checkRed(recipe);
    [this.costItem1, this.costItem2, this.costItem3].forEach((cell, index) => {
      if (this.isDouble) cell.setPut(inputs[index], index, recipe);
      else cell.setCost(inputs[index]);
    });
  }

  private stepCount(step: number): void {
    if (this.isDouble) App.tips.toast('双属性只能单次合成');
    else this.count = Math.max(1, this.count + step);
    this.showDeployBox();
  }

  private putOneKey(): void {
    if (!this.recipe || !this.isDouble) App.tips.toast('已自动放入');
    else if (EquipGemstoneCompositeMgr.ins.putOneKey(this.recipe)) this.showDeployBox();
    else App.tips.toast('没有可以合成的材料');
  }

  private showDetail(): void {
    const { recipe } = this;
    if (recipe)
      void TipsMgr.show(this.gemItem, TipsType.GEMSTONE_DETAIL_TIPS, GemstoneConfigLO.get(recipe.baseId), recipe);
  }
}
