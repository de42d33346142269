import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { createClip } from '#ui/animation/clips';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { Look } from '#ui/layout/look';
import { TouchScaleComp } from '#ui/widgets/TouchScaleComp';
import { MenuEvents } from '../menus/MenuEvents';
import type { OpenableView } from '../opening/OpenUIData';
import { showRedPointOf } from '../opening/showRedPointOf';
import { MainBottomBtnH, UNLOCK_CLIP } from './MainBottomBtn.h';

const CAPTION_COLOR = { selected: '#ffe08a', open: Look.deepPaper, locked: '#A6A6A6' };

/** An entry of the bottom bar. It is locked until its function opens, and lit while its scene is shown. */
@component('MainBottomBtn')
export class MainBottomBtn extends MainBottomBtnH {
  uiid = '';
  caption = '';
  icon = '';
  /** Undefined when a tap opens nothing. */
  private view: OpenableView | undefined;

  get select(): boolean {
    return this.particleImg.visible;
  }
  set select(isSelected: boolean) {
    this.particleImg.visible = isSelected;
    this.showLock(this.lockImg.visible);
  }

  override onInit(): void {
    this.captionTF.text = this.caption;
    this.iconImg.skin = this.icon;
    this.node.addComponent(TouchScaleComp);
    this.addClick(this, this.onClick);
  }

  override regView(): void {
    if (!MainUIMgr.ins.checkFun(this.uiid)) MenuEvents.ins.watch(this, this.checkOpened);
  }

  init(view: OpenableView | undefined): void {
    this.view = view;
    this.onRefresh();
  }

  onRefresh(): void {
    if (!UiSettingLO.has(this.uiid)) App.log.warn(`底部按钮找不到UiSettingLO表,uiid:${this.uiid}`);
    this.showLock(!MainUIMgr.ins.checkFun(this.uiid));
    this.updateRed();
  }

  updateRed(): void {
    showRedPointOf(this.redPoint, MainUIMgr.ins.checkFun(this.uiid) ? UiSettingLO.get(this.uiid) : undefined);
  }

  /** Shows the lock again, which the celebration of the function then opens. */
  onAnimationBefore(): void {
    // The event that opens the function may still come, and would remove the lock.
    this.unRegView();
    this.showLock(true);
  }

  /** Plays the opening of the lock. Resolves at its end. */
  functionOnAnimation(): Promise<void> {
    const animation = this.getComponent(Animation) ?? this.node.addComponent(Animation);
    animation.clips = [createClip(UNLOCK_CLIP)];
    animation.play();
    return new Promise((resolve) => {
      animation.once(Animation.FINISHED, this, () => {
        this.onRefresh();
        resolve();
      });
    });
  }

  /** Called by the animation clip. */
  onAnimationEnter(): void {
    void this.uiSpine.initByUrl('xingongnengkaiqi_2');
    this.uiSpine.playAni('animation');
  }

  private checkOpened(): void {
    if (!MainUIMgr.ins.checkFun(this.uiid)) return;
    this.unRegView();
    this.onRefresh();
  }

  private showLock(isLocked: boolean): void {
    this.lockImg.visible = this.iconImg.gray = isLocked;
    this.lockImg.alpha = 1;
    this.captionTF.fontColor = CAPTION_COLOR[this.select ? 'selected' : isLocked ? 'locked' : 'open'];
  }

  private onClick(): void {
    const { uiid, view } = this;
    const main = MainUIMgr.ins;
    if (!UiSettingLO.has(uiid)) App.tips.toast('敬请期待');
    if (!main.checkFun(uiid, true) || !view) return;
    if (this.node.name === UiId.MAIN_ENTER ? main.isInMain() : WindowMgr.getPopUp(view)) return;
    main.closeAllWinReturnToMainScene();
    main.openFun(uiid);
  }
}
