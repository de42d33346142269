import type { Follower } from '#framework/core/Listener';
import { MartialArtsZhaoshiMgr } from '../MartialArtsZhaoshiMgr';
import { MartialArtsZhaoshiMsg } from '../MartialArtsZhaoshiMsg';

/** Tells a view of every change of the player's moves. */
export function followMoves(follower: Follower, onChange: () => void): void {
  follower.regViewFun(MartialArtsZhaoshiMgr.ins, Object.values(MartialArtsZhaoshiMsg), onChange);
}
