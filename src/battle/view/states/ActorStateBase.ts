import type { BattleActorBase } from '../actors/BattleActorBase';
import { RoomObject } from '../base/RoomObject';
import { SpineBattleSkillAnimation } from '../figure/SpineBattleSkillAnimation';

/** Shows a state of a unit while it lasts. This base class shows nothing, as most states are visible by their buff. */
export class ActorStateBase extends RoomObject {
  /** Set by `init`. */
  declare actor: BattleActorBase;
  private stateEffect: SpineBattleSkillAnimation | null = null;

  /** Called when the unit gets the state. */
  active?(state: number): void;

  protected override onInit(actor: BattleActorBase): void {
    this.actor = actor;
  }

  /** Shows a skeleton in front of the figure until the state ends. */
  protected createStateEffect(url: string): SpineBattleSkillAnimation {
    const { animScale } = this.room;
    this.stateEffect ??= this.poolMgr.get(SpineBattleSkillAnimation);
    void this.stateEffect.initByUrl(url);
    this.actor.effectLayers?.addToUp(this.stateEffect.scaleXY(animScale, animScale));
    return this.stateEffect;
  }

  protected clearStateEffect(): void {
    this.poolMgr.recover(this.stateEffect?.removeSelf());
    this.stateEffect = null;
  }

  protected override onDispose(): void {
    this.clearStateEffect();
  }
}
