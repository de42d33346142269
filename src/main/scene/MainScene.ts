import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { component } from '#engine/scene/ClassRegistry';
import { Sounds } from '#framework/audio/Sounds';
import { LaunchHooks } from '#framework/launch/LaunchHooks';
import { MainUIMgr } from '#framework/MainUIMgr';
import { CommonFlyEffect } from '#model/fly/CommonFlyEffect';
import { flyRegistry } from '#model/fly/flyRegistry';
import { FlyTargetType } from '#model/fly/flyTypes';
import { MainBottomAreaScene } from '../bottom/MainBottomAreaScene';
import type { CommonCircleBtn } from '../buttons/CommonCircleBtn';
import { FeatureEntries } from '../FeatureEntries';
import type { MainMoreMenuView } from '../menus/MainMoreMenuView';
import type { MainSideMenuView } from '../menus/MainSideMenuView';
import type { MissionEntryBtn } from '../tasks/mission/view/MissionEntryBtn';
import type { MainTaskBarView } from '../tasks/trunk/MainTaskBarView';
import type { MainLeftSwiper } from '../widgets/MainLeftSwiper';
import { MainSceneH } from './MainScene.h';
import { type MainWidget, MainWidgets } from './MainWidgets';

/** The main city, the lowest scene at all times. The idle battle below it shows through. */
@component('MainScene')
export class MainScene extends MainSceneH {
  override autodestroy = false;
  override ignoreClose = true;
  override stopPropagation = false;
  override SOUND = Sounds.zhucheng;
  private widgets: MainWidgets | undefined;

  /** Closes everything that lies over the main scene. */
  static override openUI(): void {
    MainUIMgr.ins.closeAllWinReturnToMainScene();
    super.openUI();
  }

  override onInit(): void {
    LaunchHooks.loadingPush?.('enterGame_SHOW_MainScene');
    this.copperBox.setCurrency('0_0_true');
    this.goldBox.setCurrency('0_1_true');
    this.leftMenuView.exclusiveViews = [this.rightMenuView];
    this.rightMenuView.exclusiveViews = [this.leftMenuView];
    this.moreMenuView.exclusiveViews = [this.leftMenuView, this.rightMenuView];
    flyRegistry.idleFlightBox = this.idleFlightBox;
    this.widgets = new MainWidgets(this.widgetBox);
    FeatureEntries.run('widgets', this.widgets);
  }

  override onShow(): void {
    MainBottomAreaScene.openUI();
    CommonFlyEffect.setTarget(FlyTargetType.DEFAULT, this.moreMenuView.getSwitchBtn());
    CommonFlyEffect.setTarget(FlyTargetType.CURRENCY_1, this.copperBox.currencyImg);
    CommonFlyEffect.setTarget(FlyTargetType.CURRENCY_2, this.goldBox.currencyImg);
  }

  /** Opening the scene again has put it above the bottom bar, which has to move back over it. */
  override onRefresh(): void {
    MainBottomAreaScene.ins?.checkView();
  }

  override onVisible(isVisible: boolean): void {
    HangBattleMgr.ins.setActive(isVisible);
    this.widgets?.onSceneVisible(isVisible);
  }

  getTaskBar(): MainTaskBarView {
    return this.taskBarView;
  }

  getTargetSystemView(): MissionEntryBtn {
    return this.targetSystemView;
  }

  getMenuView(): MainMoreMenuView {
    return this.moreMenuView;
  }

  getLeftMenuView(): MainSideMenuView {
    return this.leftMenuView;
  }

  getRightMenuView(): MainSideMenuView {
    return this.rightMenuView;
  }

  getLotteryBtn(): CommonCircleBtn {
    return this.lotteryBtn;
  }

  getLeftSwiper(): MainLeftSwiper {
    return this.leftSwiper;
  }

  /** A feature's view on the main scene. */
  getWidget<Widget extends MainWidget>(viewCls: new () => Widget): Widget | undefined {
    return this.widgets?.get(viewCls);
  }
}
