import { NodeEvent } from '#engine/scene/NodeEvent';
import type { SkillEditorEffectCfg } from '../../sim/data/SkillEditorConfig';
import type { BattleActorBase } from '../actors/BattleActorBase';
import { FlowActor } from '../actors/FlowActor';
import { BattleEvent } from '../base/BattleEvent';
import { RoomObject } from '../base/RoomObject';
import { EffectAnimComp } from '../figure/EffectAnimComp';
import { crowdLook } from './crowdLook';
import type { EffectData } from './EffectData';

/** Plays one effect record, and tells `EFFECT_PLAY_OVER` when it has nothing left to show. It is pooled. */
export abstract class EffectPlayer extends RoomObject {
  /** Set by the manager. */
  declare data: EffectData;
  /** The id of the unit that it was played on. */
  groupId = '';
  isPlayEnd = false;
  readonly effects: FlowActor[] = [];

  abstract play(speed: number): void;

  protected get cfg(): SkillEditorEffectCfg {
    return this.data.cfg;
  }

  /** Whether the record names a skeleton and an animation. */
  protected get hasAnimation(): boolean {
    return this.cfg.res !== '' && this.cfg.action !== '';
  }

  /** Those that are still on the stage. */
  protected get targets(): BattleActorBase[] {
    return this.data.targets.filter((target) => target.parent);
  }

  /** Its owner no longer wants it. */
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

  /** Plays the record's animation on a node that has been placed. A node without a place is given back. */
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
    // A unit that leaves the stage throws off what it wears.
    node.once(NodeEvent.PARENT_CHANGED, this, this.endNode, [node]);
  }

  /** With its last node the player ends. */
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
