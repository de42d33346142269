import type { UITouch } from '#engine/input/UITouch';
import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { Sounds } from '#framework/audio/Sounds';
import { NativeBridge } from '#framework/native/NativeBridge';
import { CBaseScene } from '#ui/base/CBaseScene';
import { LayerType } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { spine } from '#ui/layout/pieces';
import { FeatureEntries } from '../FeatureEntries';
import { GuideTriggerMgr } from '../guides/GuideTriggerMgr';
import { TouchPassComp } from './TouchPassComp';

const VIBRATION_MS = 15;

const TopClickSceneH = bind(CBaseScene, {
  clickAnim: spine('fx_dianji_hit', { x: 0, y: 0, scale: 0.4, visible: false }),
});

/** Lies over everything, and answers each touch with a spark, a sound and a vibration. It takes no touches. */
@component('TopClickScene')
export class TopClickScene extends TopClickSceneH {
  override autodestroy = false;
  override useSceneStack = false;
  override ignoreClose = true;
  override stopPropagation = false;
  private readonly watchers = new Set<() => void>();

  static override openUI(): void {
    TopClickScene.openOn(LayerType.TOP);
  }

  override onInit(): void {
    FeatureEntries.run('touches', this.watchers);
    this.addListener(this, NodeEvent.TOUCH_END, this.onTouchEnd);
    this.node.addComponent(TouchPassComp);
    this.clickAnim.playbackRate = 2;
  }

  private onTouchEnd(touch: UITouch): void {
    const { x, y } = this.node.worldToLocal(touch.getUILocation());
    this.clickAnim.pos(x, y).visible = true;
    this.clickAnim.playAni('enter');
    App.audio.playEffect(Sounds.dianji);
    GuideTriggerMgr.ins.clickListener(touch);
    for (const watcher of this.watchers) watcher();
    NativeBridge.vibrate(VIBRATION_MS);
  }
}
