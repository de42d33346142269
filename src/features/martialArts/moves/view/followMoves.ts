import type { Follower } from '#framework/core/Listener';
import { MartialArtsZhaoshiMgr } from '../MartialArtsZhaoshiMgr';
import { MartialArtsZhaoshiMsg } from '../MartialArtsZhaoshiMsg';

/** Tells a view of every change of the player's moves. */
export function followMoves(follower: Follower, onChange: () => void): void {
  for (const event of Object.values(MartialArtsZhaoshiMsg)) {
    follower.regViewFun(MartialArtsZhaoshiMgr.ins, event, onChange);
  }
}
