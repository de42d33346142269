import { component } from '#engine/scene/ClassRegistry';
import { BattlePopType } from './popKinds';
import { StatePopH } from './pops.h';

/** A word for what happened to a unit. */
@component('StatePop')
export class StatePop extends StatePopH {
  override readonly type = BattlePopType.state;

  /** Index of its height, as words use several heights in turn. */
  turn = 0;
  /** The picture of the word, set even while it is loading. */
  picture = '';

  setValue(picture: string): void {
    this.picture = picture;
    // Hides the previous word while the next one loads.
    if (this.stateImg.skin !== picture) this.stateImg.skin = '';
    this.stateImg.skin = picture;
    this.play();
  }
}
