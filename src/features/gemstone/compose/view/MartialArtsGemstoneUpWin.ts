import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { followReconnection } from '#login/account/followReconnection';
import { followOwned } from '#model/followOwned';
import { stagePicture } from '#model/quality/stage';
import { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import { playOnce } from '#ui/spine/playOnce';
import { GemstoneMsg } from '../../GemstoneMsg';
import { GemstoneNetCmd } from '../../GemstoneNetCmd';
import { GemstoneModule } from '../../model/GemstoneModule';
import { type GemLevel, kindOfType, levelBelow, levelsOf, type StyleType } from '../../model/gemRows';
import { MarGemstoneChangeTypeWin } from '../../transform/view/MarGemstoneChangeTypeWin';
import { type GemPair, GemstoneCompsiteMgr, typesOf } from '../GemstoneCompsiteMgr';
import { GEMSTONE_OTHER_PRE_LEVEL_NUM } from '../outcomes';
import { MartialArtsGemstoneUpWinH } from './MartialArtsGemstoneUpWin.h';

const NO_PAIR = '宝石消耗不足';

/** Makes gems: from items, from three of the level below, or from two of different types. It opens as it was left. */
@component('MartialArtsGemstoneUpWin')
export class MartialArtsGemstoneUpWin extends MartialArtsGemstoneUpWinH {
  private target: GemLevel | undefined;
  private openKindId: number | undefined;
  private count = 1;
  private selectCost: GemPair = new Map();

  override onInit(): void {
    this.navbar.onKind = (kindId) => this.toggleKind(kindId);
    this.navbar.onLevel = (level) => this.choose(level);
    this.jiaJianBox.onStep = (step) => this.stepCount(step);
  }

  override regView(): void {
    this.regViewFun(GemstoneModule.ins, GemstoneMsg.GEMSTONE_GET_OR_RECOVER, this.updateView);
    followOwned(this, this.updateView);
    followReconnection(this, this.takeOut);
  }

  override onShow(style?: StyleType): void {
    this.addClick(this.upBtn, this.compose);
    this.addClick(this.onekeyBtn, this.putOneKey);
    this.addClick(this.changeBtn, () => MarGemstoneChangeTypeWin.openUI());
    this.addClick(this.gemItem, () =>
      GemstoneCompsiteMgr.ins.gemstoneParser(this.target)?.clickHandler(this.gemItem.node),
    );
    if (!this.target) {
      const kind = GemstoneConfigLO.getMultiOne(['styleBaseId'], [style?.id ?? -1]) ?? GemstoneConfigLO.getAll()[0];
      this.openKindId = kind?.id;
      this.target = kind && levelsOf(kind.id)[0];
    }
    this.updateView();
    if (this.target) this.navbar.scrollToKind(this.target.baseId);
  }

  private get cells() {
    return [this.costItem1, this.costItem2, this.costItem3];
  }

  private updateView(): void {
    const { target } = this;
    if (!target) return;
    const isDoubleAttr = typesOf(target).length > 0;
    this.navbar.updateNav(target, this.openKindId);
    this.stageImg.skin = stagePicture(target.quality);
    this.gemItem.setData(target);
    this.rateTF.text = target.successRate ? `合成成功率: ${StringUtil.num2Per(target.successRate)}` : '';
    this.onekeyBtn.visible = isDoubleAttr;
    this.jiaJianBox.visible = !isDoubleAttr;
    this.jiaJianBox.showCount(this.count);
    if (isDoubleAttr) this.showPair(target);
    else this.showCosts(target);
  }

  private showPair(target: GemLevel): void {
    const { selectCost } = this;
    for (const [type, onlyId] of selectCost) {
      if (!GemstoneModule.ins.stock.gemstoneVoToOnlyId(onlyId)?.residueCount) selectCost.delete(type);
    }
    typesOf(target).forEach((type, index) => {
      const kind = kindOfType(type);
      if (kind) this.cells[index]?.setDoubleData(kind, { target, selectCost }, () => this.updateView());
    });
    this.costItem3.setItemData(target.costItems?.item1st?.parser, 1);
  }

  private showCosts(target: GemLevel): void {
    const { count } = this;
    const lower = levelBelow(target);
    const owned = GemstoneCompsiteMgr.ins.lowerStack(target)?.residueCount ?? 0;
    const items = GemstoneConfigLO.get(target.baseId)?.costItems;
    this.cells.forEach((cell, index) => {
      if (lower) cell.setOneData(lower, { owned, count, isEnough: (index + 1) * count <= owned });
      else cell.setItemData(items?.getItem(index)?.parser, count);
    });
  }

  private toggleKind(kindId: number): void {
    this.openKindId = kindId === this.openKindId ? undefined : kindId;
    this.updateView();
    this.navbar.scrollToKind(kindId);
  }

  private choose(target: GemLevel): void {
    if (target === this.target) return;
    this.target = target;
    this.startOver('xuangqian', 'xuangqian');
  }

  private takeOut(): void {
    this.count = 1;
    this.selectCost = new Map();
    this.updateView();
  }

  private startOver(targetClip: string, cellClip: string): void {
    this.takeOut();
    void playOnce(this.uiSpine, 'liupai_hecheng', targetClip);
    for (const cell of this.cells) cell.playAni(cellClip);
  }

  private stepCount(step: number): void {
    const most = this.target ? GemstoneCompsiteMgr.ins.gemstoneCanUpMaxNum(this.target) : 0;
    if (step < 0) this.count = Math.max(1, this.count + step);
    else if (this.count < most) this.count = Math.min(most, this.count + step);
    else App.tips.toast('已达到最大可合成数量');
    this.updateView();
  }

  private putOneKey(): void {
    const pair = this.target && GemstoneCompsiteMgr.ins.getOneKeyCosts(this.target);
    if (!pair) {
      App.tips.toast(NO_PAIR);
      return;
    }
    this.selectCost = pair;
    this.updateView();
    for (const cell of this.cells) cell.playAni('xuangqian');
  }

  private compose(): void {
    const { target, count } = this;
    if (!target) return;
    const lower = levelBelow(target);
    if (typesOf(target).length > 0) this.joinPair(target);
    else if (lower) this.raise(target, lower);
    else if (GemstoneConfigLO.get(target.baseId)?.costItems?.isEnough(true, count) !== false) {
      GemstoneNetCmd.ins.synthesis(target.baseId, count, this.onDone);
    }
  }

  /** Two gems become one with both attributes. */
  private joinPair(target: GemLevel): void {
    if (target.costItems?.isEnough(true) === false) return;
    const ids = GemstoneCompsiteMgr.ins.pairIds(target, this.selectCost.values());
    if (ids) GemstoneNetCmd.ins.doubleAttrSynthesis(target.baseId, ids, this.onDone);
    else App.tips.toast(NO_PAIR);
  }

  /** Several gems of the level below become one. */
  private raise(target: GemLevel, lower: GemLevel): void {
    const rules = GemstoneCompsiteMgr.ins;
    const stack = rules.lowerStack(target);
    if (stack && stack.residueCount >= this.count * GEMSTONE_OTHER_PRE_LEVEL_NUM) {
      GemstoneNetCmd.ins.levelUp(stack.id, this.count, target, this.onDone);
    } else rules.gemstoneParser(lower)?.notEnoughHandler();
  }

  private readonly onDone = (): void => this.celebrate();

  private celebrate(): void {
    if (!this.isValid) return;
    this.startOver('hecheng', 'hecheng2');
    this.gemItem.getComponent(Animation)?.play();
  }
}
