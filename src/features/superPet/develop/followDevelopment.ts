import type { Follower } from '#framework/core/Listener';
import { SuperPetMsg } from '../SuperPetMsg';
import { SuperPetLearnMgr } from './SuperPetLearnMgr';
import { SuperPetSealMgr } from './SuperPetSealMgr';
import { SuperPetSwallowMgr } from './SuperPetSwallowMgr';

/** Tells a view when a pet was devoured or its skills have changed, also by a tab that the player has left meanwhile. */
export function followDevelopment(view: Follower, redraw: () => void): void {
  view.regViewFun(SuperPetSwallowMgr.ins, SuperPetMsg.SWALLOW_REFRESH, redraw);
  view.regViewFun(SuperPetLearnMgr.ins, SuperPetMsg.SKILL_BOOK_LEARN, redraw);
  view.regViewFun(SuperPetSealMgr.ins, SuperPetMsg.SKILL_BOOK_SEAL, redraw);
}
