import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { DateUtil } from '#framework/time/DateUtil';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { LoadingScene } from '#login/flow/view/LoadingScene';
import { SpineAnimation } from '#ui/spine/SpineAnimation';
import { SpineEvent } from '#ui/spine/SpineEvent';
import { TouchScaleComp } from '#ui/widgets/TouchScaleComp';
import { showRedPointOf } from '../opening/showRedPointOf';
import { captionOf, type UiSetting, UiSettings } from '../opening/UiSettings';
import { isFoldedAway } from '../scene/isFoldedAway';
import type { BaseMainBtn, CountDownFormat } from './BaseMainBtn';
import { BtnBehaviours } from './BtnBehaviours';
import { CommonCircleBtnH } from './CommonCircleBtn.h';

const ICON_WAIT_MS = 200;

/** A round button of the main screen, as it is drawn. Its `bindComponent` is its behaviour. */
@component('CommonCircleBtn')
export class CommonCircleBtn extends CommonCircleBtnH {
  override autodestroy = false;
  uiSettingLo: UiSetting | undefined;
  bindComponent: BaseMainBtn | undefined;
  private uiAnimation: SpineAnimation | undefined;
  private readonly deadline = new Deadline();
  private iconPath = '';
  private endTime = 0;
  private format: CountDownFormat = DateUtil.chineseCountDown;

  get uiid(): string {
    return this.uiSettingLo?.id ?? '';
  }

  override onInit(): void {
    this.node.addComponent(TouchScaleComp);
    this.addClick(this, this.onClick);
  }

  override onShow(): void {
    this.showEffect();
  }

  override onVisible(isVisible: boolean): void {
    if (isVisible) this.showEffect();
    else this.onHide();
  }

  override onHide(): void {
    this.clearCountDown();
    this.clearSpine();
  }

  /** A menu that knows whether the button is to be shown passes this on, so that it isn't checked twice. */
  setData(row: UiSetting, isShown = BtnBehaviours.isShown(row)): void {
    this.uiSettingLo = row;
    if (this.bindComponent) this.bindComponent.uiSettingLo = row;
    if (isShown) {
      this.setView(isShown);
      this.bindComponent?.onSetData();
    } else {
      this.visible = false;
    }
    this.showEffect();
  }

  refresh(): void {
    if (this.bindComponent && this.uiSettingLo) this.setData(this.uiSettingLo);
  }

  /** Draws the button. A drawer with only one open child looks like that child. */
  setView(isKnownShown = false): void {
    if (!this.uiSettingLo) return;
    const children = this.bindComponent?.modifiers.length ? this.getOpenFunctions() : undefined;
    const row = (children?.length === 1 && children[0]) || this.uiSettingLo;
    if (!this.deadline.isSet) this.nameTF.text = captionOf(row);
    this.iconPath = row.iconPath;
    this.showIcon();
    showRedPointOf(this.redPoint, row);
    this.visible = (isKnownShown && row === this.uiSettingLo) || BtnBehaviours.isShown(row);
  }

  getOpenFunctions(): UiSetting[] {
    const children = this.uiSettingLo ? UiSettings.childrenOf(this.uiSettingLo) : [];
    return children.filter((child) => MainUIMgr.ins.checkFun(child.id));
  }

  /** Counts down to `endTime`, in server milliseconds, in place of the caption. At the end the title is back. */
  setCountDown(endTime: number, format: CountDownFormat = DateUtil.chineseCountDown): void {
    this.format = format;
    if (!this.deadline.isSet || endTime !== this.endTime) {
      this.endTime = endTime;
      this.deadline.set(
        endTime,
        () => this.clearCountDown(),
        () => this.showTimeLeft(),
      );
    }
    this.showTimeLeft();
  }

  clearCountDown(): void {
    if (!this.deadline.isSet) return;
    this.deadline.clear();
    if (this.visible) this.setView();
  }

  showEffect(): void {
    const url = this.uiSettingLo?.effectUrl;
    if (!this.visible || !url) {
      this.clearSpine();
      return;
    }
    this.uiAnimation ??= this.createEffect(url);
    this.uiAnimation.visible = true;
    if (this.uiAnimation.isPause) this.uiAnimation.playDefault(true);
  }

  clearSpine(): void {
    if (!this.uiAnimation) return;
    this.uiAnimation.stopAni();
    this.uiAnimation.visible = false;
  }

  private onClick(): void {
    if (this.bindComponent) this.bindComponent.onClick();
    else App.tips.toast('敬请期待');
  }

  /** Icons of folded menus are loaded after the login, as they would be a third of its files. */
  private showIcon(): void {
    if (LoadingScene.ins && isFoldedAway(this.node)) App.timer.once(ICON_WAIT_MS, this, this.showIcon);
    else this.iconImg.skin = this.iconPath;
  }

  private showTimeLeft(): void {
    const leftMs = this.endTime - TimerMgr.time;
    if (leftMs < 0) this.clearCountDown();
    else this.nameTF.text = this.format(leftMs);
  }

  private createEffect(url: string): SpineAnimation {
    const effect = new SpineAnimation(url).pos(this.iconImg.x, this.iconImg.y);
    effect.addListener(SpineEvent.LOADED, this, this.showEffect);
    this.node.addChildAt(effect, 0);
    return effect;
  }
}
