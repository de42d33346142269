import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { FunctionOnConfigLO } from '#tables/main/FunctionOnConfigLO';
import { createClip } from '#ui/animation/clips';
import { LayerType } from '#ui/layers/LayerType';
import type { MainBottomBtn } from '../bottom/MainBottomBtn';
import { FunctionOnMgr } from './FunctionOnMgr';
import { ENTER_CLIP, FunctionOnSceneH, ICON_Y } from './FunctionOnScene.h';

const FLIGHT_MS = 500;
const LANDED_SCALE = 0.46;

/** Shows a function that has just opened. Then its icon flies to the entry of the bottom bar that holds it. */
@component('FunctionOnScene')
export class FunctionOnScene extends FunctionOnSceneH {
  override useSceneStack = false;
  override ignoreClose = true;

  /** Opens in the queue of pop-ups, after reward windows and battles. */
  static override openUI(): void {
    RewardShowModule.Open(FunctionOnScene, false, null, LayerType.UI_UP);
  }

  override onInit(): void {
    this.node.addComponent(Animation).clips = [createClip(ENTER_CLIP)];
  }

  override onRefresh(): void {
    const row = FunctionOnConfigLO.get(FunctionOnMgr.ins.functionId ?? '');
    if (!row) {
      this.end();
      return;
    }
    this.titleImg.skin = row.titleImg;
    this.iconImg.skin = row.showImg;
    this.iconImg.pos(0, ICON_Y).scaleXY(0, 0).visible = true;
    this.getComponent(Animation)?.play();
  }

  /** Called by the animation clip. */
  onEnterAnimation(): void {
    this.bgAnim.playAni('animation', true);
  }

  /** Called by the animation clip. */
  onFlyTarget(): void {
    const button = FunctionOnMgr.ins.getFunctionBtn();
    if (!button) {
      this.end();
      App.tips.toast('功能开启错误');
      return;
    }
    const { x, y } = this.node.worldToLocal(button.iconImg.node.localToWorld({ x: 0, y: 0 }));
    const landed = { x, y, scaleX: LANDED_SCALE, scaleY: LANDED_SCALE };
    App.Tween.to(this.iconImg.node, landed, FLIGHT_MS, 'linearNone', () => void this.land(button));
  }

  private async land(button: MainBottomBtn): Promise<void> {
    this.iconImg.visible = false;
    await button.functionOnAnimation();
    this.end();
  }

  private end(): void {
    this.closeSelf();
    FunctionOnMgr.ins.functionId = undefined;
    FunctionOnMgr.ins.checkFunctionOpen();
  }
}
