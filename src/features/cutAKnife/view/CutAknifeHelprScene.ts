import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import type { ChatRecord } from '#features/chat/records';
import { App } from '#framework/App';
import { LayerType } from '#ui/layers/LayerType';
import { cardOf } from '../bargainRules';
import type { CutResult } from '../records';
import { CutAKnifeResultView } from './CutAKnifeResultView';
import { CUT_CLIP, CutAknifeHelprSceneH } from './CutAknifeHelprScene.h';

const WIND_UP_MS = 300;
/** From the end of the cut to its result. */
const LINGER_MS = 1000;

/** Plays the player's cut over whatever is open. It has no way out, so it ends by the clock alone. */
@component('CutAknifeHelprScene')
export class CutAknifeHelprScene extends CutAknifeHelprSceneH {
  override useSceneStack = false;
  override ignoreClose = true;
  private shown: { activityId: number; result: CutResult } | undefined;

  static override openUI(message: ChatRecord, result: CutResult): void {
    App.gui.openUI(CutAknifeHelprScene, LayerType.BATTLE_UP, false, false, null, message, result);
  }

  override onShow(message: ChatRecord, result: CutResult): void {
    this.shown = { activityId: cardOf(message).activityId, result };
    this.addClick(this.helpBtn, this.playCut);
    this.avatar.useClick = false;
    this.avatar.setData(message.id ?? '', message.photoId ?? 0, message.frameId ?? 0);
    this.playerNameTF.text = message.name ?? '';
    this.playerLvTF.text = `${message.level ?? 0}级`;
    this.preTF.text = `￥${result.curPrice.amount}`;
    this.curTF.show(result.curPrice.amount);
    this.setCutting(false);
    this.timer.once(WIND_UP_MS, this, this.playCut);
  }

  override onHide(): void {
    this.cutScoreBox.getComponent(Animation)?.stop();
    this.downSpine.stopAni();
    this.upSpine.stopAni();
  }

  private playCut(): void {
    if (!this.shown || !this.helpBtn.visible) return;
    const { curPrice, cut } = this.shown.result;
    this.setCutting(true);
    this.downSpine.playAni('down');
    this.upSpine.playAni('up');
    this.cutScoreBox.getComponent(Animation)?.play();
    const rollMs = this.downSpine.getAnimTime('down') || CUT_CLIP.ms;
    this.curTF.startRoll(curPrice.amount, Math.max(0, curPrice.amount - cut), rollMs);
    this.timer.once(CUT_CLIP.ms + LINGER_MS, this, this.showResult);
  }

  private setCutting(isCutting: boolean): void {
    this.helpBtn.visible = this.preTF.visible = !isCutting;
    this.downSpine.visible = this.upSpine.visible = this.bladeImg.visible = isCutting;
  }

  private showResult(): void {
    this.closeSelf();
    if (this.shown) CutAKnifeResultView.openUI(this.shown.activityId, this.shown.result);
  }
}
