import { Node, type Point } from '#engine/scene/Node';
import { ActorComponent } from './ActorComponent';
import type { BattleActorBase } from './BattleActorBase';
import { Orientation } from './Orientation';

/** Turns a unit to the left or right. Only children that the actor has when this is added are mirrored. */
export class OrientationComp extends ActorComponent<BattleActorBase> {
  orientationType = Orientation.right;
  private readonly directionSprite = new Node('directionSprite');

  protected override onAdd(actor: BattleActorBase): void {
    this.directionSprite.layer = this.room.layer;
    for (const child of [...actor.children]) this.directionSprite.addChild(child);
    actor.addChild(this.directionSprite);
  }

  getType(): Orientation {
    return this.orientationType;
  }

  isFaceLeft(): boolean {
    return this.orientationType === Orientation.left;
  }

  setOrientation(orientation: Orientation): void {
    this.orientationType = orientation;
    this.directionSprite.scaleX = orientation;
  }

  /** As in records, true means right. */
  faceRight(isRight: boolean): void {
    this.setOrientation(isRight ? Orientation.right : Orientation.left);
  }

  /** Turns the unit towards `x`. If it stands there itself, it faces the other side. */
  faceToByPos(x: number): void {
    this.faceRight(x === this.actor.x ? this.actor.data.isTeam : x > this.actor.x);
  }

  faceToTarget(target: Point | null | undefined): void {
    if (target) this.faceToByPos(target.x);
  }
}
