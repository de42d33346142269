import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import { FightChangeScene } from '#ui/fight/FightChangeScene';
import { LayerType } from '#ui/layers/LayerType';
import { ModalLayer } from '#ui/layers/ModalLayer';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { EquipModule } from '../EquipModule';
import { EquipReplaceSceneH } from './EquipReplaceScene.h';
import { EquipWearReplaceScene } from './EquipWearReplaceScene';

type OnReady = (playSlot: () => void) => void;

const RISE = { sign: '+', color: '#7BFF71', stroke: '#384D1E', icon: 'img_common_zhanlishengjt' };
const FALL = { sign: '-', color: '#FF7B7B', stroke: '#281616', icon: 'img_common_zhanlijiangjt' };
const FADE_IN_MS = 100;
const STAY_MS = 1000;
const FADE_OUT_MS = 600;
const LOCK_ABOVE_CENTRE = 10;

/** After a piece is put on: all slots for a moment, a flash on its own, and what it did to the fight power. */
@component('EquipReplaceScene')
export class EquipReplaceScene extends EquipReplaceSceneH {
  override useSceneStack = false;
  override stopPropagation = false;
  override ignoreClose = true;

  /** The scene stays unseen until `onReady` starts the animation that it is given. */
  static override openUI(type: number, onReady: OnReady): void {
    WindowMgr.addPopUpNoLoadingUI(EquipReplaceScene, null, LayerType.BATTLE, type, onReady);
  }

  override regView(): void {
    this.regViewFun(WindowMgr.ins, WindowMgr.TOP_CHANGED, this.giveWay);
  }

  override onRefresh(type: number, onReady: OnReady): void {
    this.hidePieces();
    onReady(() => this.playSlot(type));
  }

  override onHide(): void {
    this.hidePieces();
  }

  /** Closes for what the player has gone on to. The next offer leaves room for this scene. */
  private giveWay(): void {
    const top = ModalLayer.ins.getLastPanelSign()?.cPanel;
    if (top && !(top instanceof EquipWearReplaceScene)) this.closeSelf();
  }

  private hidePieces(): void {
    this.timer.clearAll(this);
    App.Tween.clearAll(this.contentBox);
    App.Tween.clearAll(this.fightBox);
    this.contentBox.visible = this.lockSpine.visible = this.fireSpine.visible = false;
    this.contentBox.alpha = 1;
    this.fightBox.alpha = 0;
  }

  private playSlot(type: number): void {
    const types = EquipModule.ins.equipTypeLose.map(({ equipType }) => equipType);
    // Two numbers at once would not tell which of them the piece has brought.
    FightChangeScene.hush();
    this.contentBox.visible = true;
    this.slotBox.show(types, (slot, each) => slot.setEquipReplace(EquipModule.ins.oldEquip(each), each));
    this.showFight(PlayerModule.ins.fight, AttributeMgr.ins.oldFight);
    this.timer.frameOnce(1, this, () => this.flash(types.indexOf(type)));
    this.timer.once(STAY_MS, this, this.fadeOut);
  }

  private showFight(fight: number, before: number): void {
    const { sign, color, stroke, icon } = fight > before ? RISE : FALL;
    this.fightTF.text = StringUtil.num2Wan(Math.floor(fight));
    this.changeTF.visible = this.changeImg.visible = fight !== before;
    this.changeTF.text = sign + StringUtil.num2Wan(Math.round(Math.abs(fight - before)));
    this.changeTF.fontColor = color;
    this.changeTF.strokeColor = stroke;
    this.changeImg.skin = icon;
  }

  private flash(slotIndex: number): void {
    const { lockSpine, fireSpine } = this;
    const slot = this.slotBox.items[slotIndex];
    if (slot) {
      const { x, y } = this.contentBox.worldToLocal(slot.node.localToWorld({ x: 0, y: 0 }));
      lockSpine.pos(x, y + LOCK_ABOVE_CENTRE).visible = true;
      lockSpine.playDefault();
    }
    fireSpine.visible = true;
    fireSpine.playAni('enter');
    this.timer.once(fireSpine.getAnimTime('enter'), this, () => fireSpine.playAni('loop', true));
    App.Tween.to(this.fightBox, { alpha: 1 }, FADE_IN_MS);
  }

  private fadeOut(): void {
    App.Tween.to(this.contentBox, { alpha: 0 }, FADE_OUT_MS);
    this.timer.once(FADE_OUT_MS, this, this.closeSelf);
  }
}
