import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import type { SpineComponent } from '#ui/spine/SpineComponent';
import { SuperPetNetCmd } from '../../SuperPetNetCmd';
import { SuperPetDenState } from '../../superPetTypes';
import { SuperPetIncubateMgr } from '../SuperPetIncubateMgr';
import { denName, type SuperPetIncubateVoData } from '../SuperPetIncubateVoData';
import { SuperPetIncubateDenItemH } from './SuperPetIncubateDenItem.h';
import { SuperPetIncubateSelectDenWin } from './SuperPetIncubateSelectDenWin';
import { SuperPetIncubateSpeedUpWin } from './SuperPetIncubateSpeedUpWin';
import { SuperPetUnlockWin } from './SuperPetUnlockWin';

const NO_SPEED_UP: Partial<Record<SuperPetDenState, string>> = {
  [SuperPetDenState.UNLOCK]: '该位置未解锁',
  [SuperPetDenState.LOCK_NO_EGG]: '该位置没有宠物不能孵化',
  [SuperPetDenState.LOCK_HAS_EGG_DONE]: '该位置的宠物已孵化完成',
};

/** One den: locked, empty, with an egg, or with one that waits for the hammer. */
@component('SuperPetIncubateDenItem')
export class SuperPetIncubateDenItem extends SuperPetIncubateDenItemH {
  private index = 0;
  /** The tab of the dens is the selected one. */
  private isSeen = false;

  override onShow(): void {
    this.addClick(this.eggBox, this.onEgg);
    this.addClick(this.timeBox, this.onTime);
    this.addClick(this.addImg, () => SuperPetIncubateSelectDenWin.openUI(this.index));
    this.addClick(this.maskBox, () => SuperPetUnlockWin.openUI(this.index));
  }

  setData(index: number): void {
    this.index = index;
    this.isSeen = true;
    const dens = SuperPetIncubateMgr.ins;
    if (dens.isDrawing(index)) return;
    this.stopHatching();
    const { state } = this;
    const den = dens.getIncubateVoById(index);
    this.denNameTF.text = denName(index);
    this.maskBox.visible = state === SuperPetDenState.UNLOCK;
    this.bgImg.visible = this.addImg.visible = state === SuperPetDenState.LOCK_NO_EGG;
    this.eggBox.visible = this.timeBox.visible = !!den?.hasEge;
    this.showRedPoint();
    if (den?.hasEge) this.showEgg(den);
  }

  showRedPoint(): void {
    const dens = SuperPetIncubateMgr.ins;
    if (dens.isDrawing(this.index)) return;
    const den = dens.getIncubateVoById(this.index);
    if (!den) this.redImg.visible = dens.canUnLockPos(this.index, false);
    else this.redImg.visible = den.hasEge ? den.isIncubateFinshed : dens.updateCanIncubateRed();
  }

  /** Called when its tab was left. */
  clearItemData(): void {
    this.isSeen = false;
    this.stopHatching();
    this.denSpine.stopAni();
  }

  getGuideTarget(): Node | undefined {
    if (!this.isSeen || SuperPetIncubateMgr.ins.isDrawing(this.index)) return undefined;
    if (this.state === SuperPetDenState.LOCK_HAS_EGG) return undefined;
    return [this.addImg, this.eggBox, this.maskBox].find((target) => target.visible);
  }

  /** Its egg waits for the hammer. */
  get isHatched(): boolean {
    return this.state === SuperPetDenState.LOCK_HAS_EGG_DONE;
  }

  private get state(): SuperPetDenState {
    return SuperPetIncubateMgr.ins.getIncubateState(this.index);
  }

  private showEgg(den: SuperPetIncubateVoData): void {
    const isDone = den.isIncubateFinshed;
    const action = isDone ? 'fuhua' : 'daiji';
    this.addSpeedBtn.visible = !isDone;
    this.hatchBar.x = isDone ? 0 : -32;
    this.hatchBar.show(den);
    void this.denSpine.initByUrl(den.modelURL);
    if (this.denSpine.action !== action || this.denSpine.isPause) this.denSpine.playAni(action, true);
  }

  private onEgg(): void {
    if (SuperPetIncubateMgr.ins.isDrawing(this.index)) App.tips.toast('正在获取宠物');
    else if (this.isHatched) SuperPetNetCmd.ins.drawIncubate(this.index, () => this.swingHammer());
    else {
      const shake = this.eggBox.getComponent(Animation);
      if (!shake?.playing) shake?.play();
    }
  }

  private onTime(): void {
    if (SuperPetIncubateMgr.ins.isDrawing(this.index)) App.tips.toast('正在获取宠物');
    else if (this.state === SuperPetDenState.LOCK_HAS_EGG) SuperPetIncubateSpeedUpWin.openUI(this.index);
    else App.tips.toast(NO_SPEED_UP[this.state] ?? '');
  }

  private swingHammer(): boolean {
    if (!this.isValid || !this.isSeen) return false;
    this.hammerSpine.visible = true;
    this.play(this.hammerSpine, 'enter', this.breakEgg);
    return true;
  }

  private breakEgg(): void {
    this.hammerSpine.visible = false;
    this.play(this.denSpine, 'fuhuawancheng', this.finishHatching);
  }

  private finishHatching(): void {
    SuperPetIncubateMgr.ins.finishOneDrawTask(this.index);
    this.setData(this.index);
  }

  /** A model that failed to load takes no time, but `next` still comes in a later frame. */
  private play(model: SpineComponent, action: string, next: () => void): void {
    model.playAni(action);
    this.timer.once(Math.max(1, model.getAnimTime(action)), this, next);
  }

  private stopHatching(): void {
    this.timer.clearAll(this);
    this.hatchBar.stop();
    this.hammerSpine.visible = false;
  }
}
