import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { lateView } from '#model/openView';
import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import type { CBaseView } from '#ui/base/CBaseView';
import { createView } from '#ui/layout/bind';
import type { BattleMAInfoVo, ImmortalInfo } from '../../sim/data/BattleInitInfo';
import { BattleEvent } from '../base/BattleEvent';
import type { BaseBattleScene } from '../room/BaseBattleScene';
import type { RoomHud } from '../room/RoomHud';
import { isAttackerId } from '../round/sides';
import { RoundBattleUIRoomH } from './RoundBattleUIRoom.h';

/** Height of the anger button: in the corner that a rising row of cards leaves free, or above a level row. */
const ANGER_Y = { belowCards: -96, aboveCards: 112 };

/** The HUD of a battle: both fighters' panels, the time, the cards, the cut-ins and the buttons. */
@component('RoundBattleUIRoom')
export class RoundBattleUIRoom extends RoundBattleUIRoomH implements RoomHud {
  protected room: BaseBattleScene | null = null;

  override onInit(): void {
    this.addChatView('BarrageView', this.barrageBox);
    this.addChatView('ChatEnterBtn', this.chatBox);
  }

  setRoom(room: BaseBattleScene): void {
    this.room = room;
  }

  /** Called when a battle begins. The buttons are shown later by `upShowBtn`. */
  updateRoom(room: BaseBattleScene): void {
    this.room?.offAllCaller(this);
    this.setRoom(room);
    this.carView2.visible = ConditionMgr.checkCondition(BattleConfigValueLO.USE_DEFEND_SKILL);
    this.carView.visible = !this.carView2.visible;
    this.bottomBtnBox.angerBox.y = this.carView2.visible ? ANGER_Y.belowCards : ANGER_Y.aboveCards;
    this.cards.setData(room.unitMgr.attackPlayer);
    this.dartBox.setData(room);
    this.partnerView.setData(room);
    this.immortalView.setData(room);
    this.bottomBtnBox.setRoom(room);
    this.changePlayerInfo();
    this.attackHanZhaoView.visible = this.enemyHanZhaoView.visible = this.bottomBtnBox.visible = false;
    this.attackImmortalView.visible = this.enemyImmortalView.visible = false;
    room.on(BattleEvent.HP_CHANGE, this, this.updatePlayerInfo);
    room.on(BattleEvent.MP_CHANGE, this, this.updatePlayerInfo);
    room.on(BattleEvent.SKILL_RELEASE, this, this.updateSkillView);
    room.on(BattleEvent.SKILL_BEGIN, this, this.flashHelper);
    room.on(BattleEvent.MARK_CHANGE, this, this.updatePlayerMark);
    room.on(BattleEvent.PLAYER_CHANGE, this, this.changePlayerInfo);
    room.on(BattleEvent.ADD_PASSIVE, this, this.immortalHanZhao);
    this.updateCDTime(0);
  }

  updateCDTime(elapsedMs: number): void {
    this.bottomBtnBox.updateCDTime(elapsedMs);
    const limit = this.room?.data.battleSettingLO?.maxTime ?? 0;
    this.timeBox.visible = limit > 0;
    this.excTimeTF.text = `${Math.max(0, limit - Math.floor(elapsedMs / 1000))}`;
  }

  async showAnim(): Promise<void> {
    this.startAnim.visible = this.startTF.node.visible = true;
    this.startAnim.playAni('animation');
    const words = this.startTF.getComponent(Animation)?.play();
    await TimeWaitFor.WaitForMS(Math.max(this.startAnim.getAnimTime('animation'), (words?.clip.duration ?? 0) * 1000));
    if (this.isValid) this.startAnim.visible = this.startTF.node.visible = false;
  }

  upShowBtn(): void {
    this.bottomBtnBox.upShowBtn();
  }

  shout(info: BattleMAInfoVo | undefined, isAttacker: boolean): void {
    (isAttacker ? this.attackHanZhaoView : this.enemyHanZhaoView).play(info);
  }

  updateSkillView(info: BattleMAInfoVo, isAttacker: boolean): void {
    this.shout(info, isAttacker);
    this.cards.updateSkill(info, isAttacker);
  }

  /** Flashes the head for hidden weapons and companions' skills, which are no martial arts. */
  flashHelper(skillId: string, isAttacker: boolean, actorId: string): void {
    this.dartBox.playDart(isAttacker, skillId);
    this.partnerView.updatePetView(actorId);
  }

  updatePlayerInfo(): void {
    this.attackInfoView.updateAttrInfo();
    this.enemyInfoView.updateAttrInfo();
  }

  updatePlayerMark(): void {
    this.attackInfoView.updateMark();
    this.enemyInfoView.updateMark();
  }

  changePlayerInfo(): void {
    this.attackInfoView.setData(this.room?.unitMgr.attackPlayer);
    this.enemyInfoView.setData(this.room?.unitMgr.enemyPlayer);
  }

  immortalHanZhao(info: ImmortalInfo): void {
    if (!info.id) return;
    (isAttackerId(info.id) ? this.attackImmortalView : this.enemyImmortalView).play(info);
    this.immortalView.playImmortal(info);
  }

  /** The view is kept for the room's next battle. */
  exit(isRemoved = true): void {
    this.room?.offAllCaller(this).offAllCaller(this.bottomBtnBox.angerBox);
    if (isRemoved) this.node.removeSelf();
  }

  protected get cards() {
    return this.carView2.visible ? this.carView2 : this.carView;
  }

  private addChatView(name: 'BarrageView' | 'ChatEnterBtn', place: Node): void {
    const viewCls = lateView(name);
    if (viewCls) place.addChildLast(createView<CBaseView>(viewCls, name));
  }
}
