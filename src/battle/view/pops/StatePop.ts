import { component } from '#engine/scene/ClassRegistry';
import { BattlePopType } from './popKinds';
import { StatePopH } from './pops.h';

/** A word that says what has happened to a unit. */
@component('StatePop')
export class StatePop extends StatePopH {
  override readonly type = BattlePopType.state;

  /** Words take turns at their places. */
  turn = 0;
  /** What it says, also while that loads. */
  picture = '';

  setValue(picture: string): void {
    this.picture = picture;
    // Not the last word while the next one loads.
    if (this.stateImg.skin !== picture) this.stateImg.skin = '';
    this.stateImg.skin = picture;
    this.play();
  }
}
