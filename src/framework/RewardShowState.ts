import { Enum } from './core/Enum';

/** The state of a pop-up in the queue. */
export class RewardShowState extends Enum {
  static readonly Wait = new RewardShowState('Wait', 0);
  static readonly Showing = new RewardShowState('Showing', 1);
  static readonly Show = new RewardShowState('Show', 2);
  static readonly CanHide = new RewardShowState('CanHide', 3);
  static readonly Hide = new RewardShowState('Hide', 4);
}
