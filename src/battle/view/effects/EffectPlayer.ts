import { NodeEvent } from '#engine/scene/NodeEvent';
import type { SkillEditorEffectCfg } from '../../sim/data/SkillEditorConfig';
import type { BattleActorBase } from '../actors/BattleActorBase';
import { FlowActor } from '../actors/FlowActor';
import { BattleEvent } from '../base/BattleEvent';
import { RoomObject } from '../base/RoomObject';
import { EffectAnimComp } from '../figure/EffectAnimComp';
import { crowdLook } from './crowdLook';
import type { EffectData } from './EffectData';

/** Plays one effect, and sends `EFFECT_PLAY_OVER` at its end. Players are pooled. */
export abstract class EffectPlayer extends RoomObject {
  /** Set by the manager. */
  declare data: EffectData;
  /** Id of the unit on which the effect was played. */
  groupId = '';
  isPlayEnd = false;
  readonly effects: FlowActor[] = [];

  abstract play(speed: number): void;

  protected get cfg(): SkillEditorEffectCfg {
    return this.data.cfg;
  }

  /** True if the effect has a skeleton and an animation. */
  protected get hasAnimation(): boolean {
    return this.cfg.res !== '' && this.cfg.action !== '';
  }

  /** The targets that are still on the stage. */
  protected get targets(): BattleActorBase[] {
    return this.data.targets.filter((target) => target.parent);
  }

  /** Called when the effect's owner no longer needs it. */
  exit(): void {
    this.playOver();
  }

  playOver(): void {
    if (this.isPlayEnd) return;
    this.isPlayEnd = true;
    this.event(BattleEvent.EFFECT_PLAY_OVER, this);
  }

  override stop(): void {
    for (const node of this.effects) node.setActorActive(false);
    super.stop();
  }

  override resume(): void {
    for (const node of this.effects) node.setActorActive(true);
    super.resume();
  }

  setVisible(isVisible: boolean): void {
    for (const node of this.effects) {
      animOf(node).ani.visible = isVisible;
      node.setActorActive(isVisible);
    }
  }

  setSpeed(rate: number): void {
    for (const node of this.effects) animOf(node).setSpeedRate(rate, true);
  }

  protected override onInit(): void {
    this.isPlayEnd = false;
  }

  protected getEffectActor(name: string): FlowActor {
    const node = this.poolMgr.get(FlowActor);
    node.name = name;
    this.effects.push(node);
    return node;
  }

  /** Plays the effect's animation on a placed node. A node without a parent is returned to the pool. */
  protected animate(node: FlowActor, loop: boolean, speed = 1): void {
    if (!node.parent) {
      this.giveBack(node);
      return;
    }
    const anim = animOf(node);
    anim.setUrl(this.cfg.res);
    anim.setLook(crowdLook(this.room, this.data));
    anim.setSpeedRate(speed);
    anim.playAnim(this.cfg.action, loop);
    if (!loop) anim.once(BattleEvent.ModelPlayOnce, this, () => this.endNode(node));
    // Ends the effect when its unit leaves the stage.
    node.once(NodeEvent.PARENT_CHANGED, this, this.endNode, [node]);
  }

  /** The player ends with its last node. */
  protected endNode(node: FlowActor): void {
    this.giveBack(node);
    this.endIfEmpty();
  }

  protected endIfEmpty(): void {
    if (this.effects.length === 0) this.playOver();
  }

  protected override onDispose(): void {
    this.isPlayEnd = true;
    for (const node of this.effects.splice(0)) this.poolMgr.recover(node);
    this.offAll();
  }

  private giveBack(node: FlowActor): void {
    const index = this.effects.indexOf(node);
    if (index >= 0) this.poolMgr.recover(this.effects.splice(index, 1)[0]);
  }
}

export function animOf(node: FlowActor): EffectAnimComp {
  return node.addActorComponent(EffectAnimComp);
}
