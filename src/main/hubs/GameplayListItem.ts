import { BattleMsg } from '#battle/net/BattleMsg';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { SpineEvent } from '#ui/spine/SpineEvent';
import { showRedPointOf } from '../opening/showRedPointOf';
import type { UiSetting } from '../opening/UiSettings';
import { GameplayListItemH } from './GameplayListItem.h';
import { GameplayListMgr } from './GameplayListMgr';
import { captionColor, lockText } from './lockedLook';
import { Standings } from './Standings';

/** The building of one mode. It is animated when the mode is open, and grey until then. */
@component('GameplayListItem')
export class GameplayListItem extends GameplayListItemH {
  uiid = '请输入UIID';

  get uisettingLO(): UiSetting | undefined {
    return UiSettingLO.get(this.uiid);
  }

  override onInit(): void {
    this.addClick(this, this.open, true);
    this.uiSpine.on(SpineEvent.COMPLETE, this, this.rest);
  }

  override regView(): void {
    this.regViewFun(BattleRoomMgr.ins, [BattleRoomMgr.BACK_OUT, BattleMsg.FINISH], this.showBadge);
  }

  override onShow(): void {
    // Hidden until the scene lets it enter.
    this.box.visible = false;
    this.upView();
  }

  override onHide(): void {
    this.uiSpine.stopAni();
  }

  checkOpen(): boolean {
    return MainUIMgr.ins.checkFun(this.uiid);
  }

  upView(): void {
    const { uiid, uisettingLO: row } = this;
    const isOpen = this.checkOpen();
    this.uiSpine.visible = isOpen;
    this.iconImg.visible = this.iconImg.gray = !isOpen;
    this.descTF.fontColor = captionColor(isOpen);
    if (!row) {
      App.log.error(`找不到${uiid}的配置`);
      return;
    }
    const building = GameplayListMgr.getSpineName(uiid);
    showRedPointOf(this.redPoint, row);
    this.showBadge();
    this.descTF.text = GameplayListMgr.getMessages(uiid);
    const standing = isOpen ? Standings.ins.of(uiid) : '';
    this.standingBox.visible = standing !== '';
    this.standingTF.text = standing;
    this.lockTF.text = isOpen ? '' : lockText(row);
    this.iconImg.skin = building ?? row.iconPath;
    if (building) void this.uiSpine.initByUrl(building);
  }

  startPlayAnim(delayMs: number, onEntered: () => void): void {
    this.box.visible = false;
    this.timer.once(delayMs, this, this.enter, [onEntered]);
  }

  private enter(onEntered: () => void): void {
    this.box.visible = true;
    this.uiSpine.playAni('enter');
    onEntered();
  }

  private rest(): void {
    if (!this.uiSpine.isLoop) this.uiSpine.playAni('loop', true);
  }

  private showBadge(): void {
    this.autoImg.visible = GameplayListMgr.getIsAutoFighting(this.uiid);
  }

  private open(): void {
    if (this.uisettingLO) MainUIMgr.ins.openFun(this.uiid);
    else App.tips.toast('敬请期待');
  }
}
