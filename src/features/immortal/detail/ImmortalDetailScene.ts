import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { ClickInterval } from '#framework/time/ClickInterval';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followLevel } from '#model/followLevel';
import { followOwned } from '#model/followOwned';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { itemInSight } from '#ui/list/itemInSight';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import type { NXImage } from '#ui/widgets/NXImage';
import { ImmortalDeployWin } from '../deploy/ImmortalDeployWin';
import { ImmortalModule } from '../ImmortalModule';
import { ImmortalMsg } from '../ImmortalMsg';
import { ImmortalNetCmd } from '../ImmortalNetCmd';
import { type ImmortalVoData, MANY_GIFTS } from '../ImmortalVoData';
import { ImmortalTips } from '../tips/ImmortalTips';
import { showSkillTips } from '../tips/showSkillTips';
import { ImmortalDetailSceneH } from './ImmortalDetailScene.h';
import { ImmortalDuffPreviewWin } from './ImmortalDuffPreviewWin';

const CONDITION_ABOVE_COST_Y = 43;

/** One immortal: here they are invited, given gifts, and their level rewards drawn. */
@component('ImmortalDetailScene')
export class ImmortalDetailScene extends ImmortalDetailSceneH {
  private immortalId = 0;
  private giftIndex = 0;
  /** A guide waits until the player has chosen a gift. */
  private _ZhiYin = false;

  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.center;
    this.rewItem.allowClick(false);
    this.giftList.renderHandler = (cell, index) => cell.show(index === this.giftIndex);
    this.giftList.selectHandler = (index) => this.chooseGift(index);
  }

  override regView(): void {
    this.regViewFun(ImmortalModule.ins, ImmortalMsg.IMMORTA_MODULE_INFO, this.updateView);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.updateCost);
    followLevel(this, this.updateCost);
    followOwned(this, this.updateCost);
  }

  override onShow(): void {
    this.addClick(this.preBtn, () => this.turnTo(this.neighbour(-1)));
    this.addClick(this.nextBtn, () => this.turnTo(this.neighbour(1)));
    this.addClick(this.detailBtn, () => this.immortal && TipsMgr.show(this.detailBtn, ImmortalTips, this.immortal));
    this.addClick(this.skillBtn, () => showSkillTips(this.detailBtn, this.immortal));
    this.addClick(this.buffBtn, () => this.immortal && ImmortalDuffPreviewWin.openUI(this.immortal));
    this.addClick(this.deployBtn, () => ImmortalDeployWin.openUI());
    this.addClick(this.gouBtn, this.switchTenGifts);
    this.addClick(this.manageBtn, this.giveGift);
    this.addClick(this.unlockBtn, this.invite);
  }

  override onRefresh(immortal: ImmortalVoData): void {
    this._ZhiYin = true;
    this.turnTo(immortal);
  }

  override onHide(): void {
    this.calmDown();
    this.immortalId = 0;
  }

  checkIsNeedImmortal(id: number): boolean {
    this._ZhiYin = true;
    return id === this.immortalId;
  }

  checkSelectCostIsEnough(): boolean {
    this._ZhiYin = true;
    return this.gift?.checkCost() ?? false;
  }

  /** The cell of the first gift that the player owns. */
  getCostItem(): Node | undefined {
    const index = this.immortal?.sendGiftCost.findIndex((gift) => gift.checkCost()) ?? -1;
    return itemInSight(this.giftList, index);
  }

  getCloseBtn(): Button {
    return this.closeBtn;
  }

  getUnlockBtn(): NXImage {
    return this.unlockBtn;
  }

  getManageBtn(): Button {
    return this.manageBtn;
  }

  private get immortal(): ImmortalVoData | undefined {
    return ImmortalModule.ins.getImmortalById(this.immortalId);
  }

  private get gift(): BaseRewardParser | undefined {
    return this.immortal?.sendGiftCost[this.giftIndex];
  }

  private neighbour(step: number): ImmortalVoData | undefined {
    const all = ImmortalModule.ins.immortalVos;
    return all[all.findIndex(({ lo }) => lo.id === this.immortalId) + step];
  }

  private turnTo(immortal: ImmortalVoData | undefined): void {
    if (!immortal) return;
    this.calmDown();
    this.immortalId = immortal.lo.id;
    [, this.giftIndex] = immortal.defaultSendGiftCost;
    this.updateView();
    this.bonusView.attrPanel.scrollToTop();
    if (this.gift) this.giftList.scrollTo(this.giftIndex);
  }

  private calmDown(): void {
    this.favourBar.stop();
    this.rewBox.reset();
    this.uiSpine.pauseAni();
    this.uiSpine.visible = false;
    this.timer.clearAll(this);
  }

  private updateView(): void {
    const { immortal } = this;
    if (!immortal) return;
    const { lo, skillLo, isUnlock } = immortal;
    const reward = immortal.levleLo?.rewards?.item1st;
    this.preBtn.visible = !!this.neighbour(-1);
    this.nextBtn.visible = !!this.neighbour(1);
    this.levelTF.text = `${immortal.level}`;
    this.nameTF.text = lo.name;
    this.iconImg.skin = immortal.skinLo?.bodyURL ?? '';
    this.frameImg.skin = `${lo.qualityCardBg}02`;
    this.deployImg.visible = ImmortalModule.ins.isBattleImmortal(lo.id);
    this.skillBtn.visible = !!skillLo;
    this.skillIconImg.skin = skillLo?.icon ?? '';
    this.skillNameTF.text = skillLo?.name ?? '';
    this.skillLevelTF.text = skillLo ? `${skillLo.level}级` : '';
    this.favourBar.setData(immortal);
    this.bonusView.setData(immortal);
    this.rewItem.visible = !!reward;
    this.rewItem.setData(reward);
    this.rewBox.updateRew(immortal, false);
    this.buffDetailBox.visible = isUnlock && immortal.showLevel !== undefined;
    this.sendGiftBox.visible = isUnlock && !!this.gift;
    this.unlockBox.visible = !isUnlock;
    this.updateCost();
  }

  private updateCost(): void {
    const { immortal } = this;
    if (immortal?.isUnlock) this.showGifts(immortal);
    else if (immortal) this.showInvitation(immortal);
  }

  private showGifts(immortal: ImmortalVoData): void {
    const { showLevel = 0, isLvLimit } = immortal;
    this.descTF.text = `好感度达到${showLevel}级效果`;
    this.titleTF.text = immortal.immortalLvLo(showLevel)?.title ?? '';
    this.giftList.array = immortal.sendGiftCost;
    this.gouImg.visible = ImmortalModule.ins.isChooseTenSendGift;
    this.gouBtn.visible = !isLvLimit;
    this.manageBtn.gray = isLvLimit;
    this.manageBtn.text = isLvLimit ? '已满级' : '赠礼';
  }

  private showInvitation({ lo, isOpen, isCanUnlock, unLockCondition }: ImmortalVoData): void {
    const cost = lo.unlockCosts;
    this.unlockConTF.text = isOpen ? '' : unLockCondition;
    this.unlockConTF.y = cost ? CONDITION_ABOVE_COST_Y : this.costBox.y;
    this.unlockDiImg.visible = !isOpen || !!cost;
    this.unlockBtn.skin = isCanUnlock ? 'img_hy_yaoyue_icon' : 'img_hy_yaoyue_icon_1';
    this.costBox.visible = !!cost;
    if (!cost) return;
    this.costImg.skin = cost.parser?.getShowImg(30, 30) ?? '';
    this.costTF.text = `x${cost.amount}`;
    this.costTF.fontColor = cost.isEnough() ? '#358C09' : '#D45151';
  }

  /** A second tap on the chosen gift shows where to get more of it. */
  private chooseGift(index: number): void {
    if (index === this.giftIndex) {
      this.gift?.notEnoughHandler();
      return;
    }
    this.giftIndex = index;
    this.updateCost();
    if (this._ZhiYin) this.timer.frameOnce(2, this, () => WindowMgr.ins.eventSelectViewEnd());
    this._ZhiYin = false;
  }

  private switchTenGifts(): void {
    ImmortalModule.ins.changeTenSendGiftState();
    this.updateCost();
  }

  @ClickInterval(100)
  private giveGift(): void {
    const { immortal, gift } = this;
    if (!immortal || !gift || immortal.isLvLimit) return;
    if (!gift.checkCost()) {
      gift.notEnoughHandler();
      return;
    }
    const most = ImmortalModule.ins.isChooseTenSendGift ? MANY_GIFTS : 1;
    const count = Math.min(most, Math.floor(gift.getTotalNum() / gift.amount));
    const { level } = immortal;
    ImmortalNetCmd.ins.givingGift(immortal.lo.id, { [gift.code]: count }, () => this.celebrate(immortal, level));
  }

  private celebrate(immortal: ImmortalVoData, formerLevel: number): void {
    if (immortal !== this.immortal) return;
    this.rewBox.updateRew(immortal, true);
    this.favourBar.growFrom(formerLevel, immortal);
    this.uiSpine.visible = true;
    this.uiSpine.playAni('enter');
  }

  private invite(): void {
    const { immortal } = this;
    if (!immortal || !ConditionMgr.checkCondition(immortal.lo.unlockOpenId, true)) return;
    if (immortal.lo.unlockCosts?.isEnough(true) ?? true)
      ImmortalNetCmd.ins.unlock(immortal.lo.id, () => this.celebrate(immortal, immortal.level));
  }
}
