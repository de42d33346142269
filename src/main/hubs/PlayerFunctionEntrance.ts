import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { oneOf } from '#framework/core/numbers';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { SpineEvent } from '#ui/spine/SpineEvent';
import { TouchScaleComp } from '#ui/widgets/TouchScaleComp';
import { showRedPointOf } from '../opening/showRedPointOf';
import { captionOf } from '../opening/UiSettings';
import { captionColor, lockText } from './lockedLook';
import { PlayerFunctionEntranceH } from './PlayerFunctionEntrance.h';

/** The entrance to one function in the hero's room. */
@component('PlayerFunctionEntrance')
export class PlayerFunctionEntrance extends PlayerFunctionEntranceH {
  uiid = '';
  icon = '';
  /** A skeleton that replaces the icon when the function is open. */
  uiSpineUrl = '';
  /** The skeleton's animation. If empty, all of its animations play at random. */
  customSpineName = '';

  override onInit(): void {
    this.iconImg.skin = this.icon;
    this.node.addComponent(TouchScaleComp);
    this.addClick(this, this.open);
    this.uiSpine.on(SpineEvent.LOADED, this, this.playFirst);
    this.uiSpine.on(SpineEvent.COMPLETE, this, this.playNext);
    if (!this.uiid) App.log.warn(`${this.node.name} has no UI id`);
  }

  override onShow(): void {
    this.setItem();
    this.playFirst();
  }

  checkOpen(): boolean {
    return MainUIMgr.ins.checkFun(this.uiid);
  }

  setItem(): void {
    const row = UiSettingLO.get(this.uiid);
    const isOpen = this.checkOpen();
    const hasSkeleton = isOpen && this.uiSpineUrl !== '';
    this.iconImg.gray = !isOpen;
    this.iconImg.visible = !hasSkeleton;
    this.uiSpine.visible = hasSkeleton;
    if (hasSkeleton) void this.uiSpine.initByUrl(this.uiSpineUrl);
    this.titleTF.text = row ? captionOf(row) : '';
    this.titleTF.fontColor = captionColor(isOpen);
    this.lockTF.text = isOpen ? '' : lockText(row);
    showRedPointOf(this.redPont, isOpen ? row : undefined);
  }

  private playFirst(): void {
    if (this.customSpineName) this.uiSpine.playAni(this.customSpineName);
    else this.uiSpine.playDefault();
  }

  private playNext(): void {
    this.uiSpine.playAni(this.customSpineName || (oneOf(this.uiSpine.getAniNames()) ?? ''));
  }

  private open(): void {
    if (UiSettingLO.has(this.uiid)) MainUIMgr.ins.openFun(this.uiid);
    else App.tips.toast('敬请期待');
  }
}
