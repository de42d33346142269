import type { CBaseView } from '#ui/base/CBaseView';
import { MartialArtsZhaoshiMgr } from '../MartialArtsZhaoshiMgr';
import { MartialArtsZhaoshiMsg } from '../MartialArtsZhaoshiMsg';

/** Tells a view of every change of the player's moves. */
export function followMoves(follower: Pick<CBaseView, 'regViewFun'>, onChange: () => void): void {
  for (const event of Object.values(MartialArtsZhaoshiMsg)) {
    follower.regViewFun(MartialArtsZhaoshiMgr.ins, event, onChange);
  }
}
