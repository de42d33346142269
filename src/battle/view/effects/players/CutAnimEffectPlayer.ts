import { GameScreen } from '#engine/camera/GameScreen';
import type { Node } from '#engine/scene/Node';
import { SpineEvent } from '#ui/spine/SpineEvent';
import { SpineBattleSkillAnimation } from '../../figure/SpineBattleSkillAnimation';
import { EffectPlayer } from '../EffectPlayer';

/** The screen width for which cut-ins are designed. */
const WIDTH = 720;
const HEIGHT = 1600;

/** An animation over the whole screen, during which the battle is paused. */
export class CutAnimEffectPlayer extends EffectPlayer {
  private node: SpineBattleSkillAnimation | null = null;
  private hasPaused = false;

  play(): void {
    const { cutLayer } = this.room;
    if (cutLayer && this.hasAnimation) void this.show(cutLayer);
    else this.playOver();
  }

  protected override onDispose(): void {
    super.onDispose();
    this.node?.destroy();
    this.node = null;
    if (!this.hasPaused) return;
    this.hasPaused = false;
    this.room.resume();
  }

  private async show(cutLayer: Node): Promise<void> {
    const { res, action } = this.cfg;
    const node = new SpineBattleSkillAnimation();
    const scale = Math.max(GameScreen.visibleWidth / WIDTH, GameScreen.visibleHeight / HEIGHT, 1);
    this.node = node;
    node.layer = cutLayer.layer;
    node.pos((0.5 - cutLayer.anchor_X) * cutLayer.w, (0.5 - cutLayer.anchor_Y) * cutLayer.h).scaleXY(scale, scale);
    cutLayer.addChild(node);
    await node.initByUrl(res);
    if (this.node !== node) return;
    if (!node.checkHasAnim(action)) {
      this.playOver();
      return;
    }
    node.playbackRate = this.room.data.speed || 1;
    node.playAni(action);
    node.once(SpineEvent.COMPLETE, this, this.playOver);
    this.hasPaused = true;
    this.room.pause();
  }
}
