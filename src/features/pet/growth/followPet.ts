import type { Follower } from '#framework/core/Listener';
import { followLevel } from '#model/followLevel';
import { PetModule } from '../model/PetModule';
import { PetMsg } from '../PetMsg';

const CHANGES = [
  PetMsg.PET_DATA_INIT,
  PetMsg.PET_RESET,
  PetMsg.DEL_PET,
  PetMsg.CHANGE_PET_LV,
  PetMsg.PAY_PET_FUSION,
  PetMsg.CHANGE_PET_BATTLE,
  PetMsg.ASSIST_PET_LINEUP,
  PetMsg.CHANGE_PET_BUFF_LOCK,
  PetMsg.SOUL_UPDATE,
];

/**
 * For the tabs of one companion. Each follows what any of them changes: a reply may come when the player has already
 * turned to another.
 */
export function followPet(tab: Follower, redraw: () => void, onWashed = redraw): void {
  tab.regViewFun(PetModule.ins, CHANGES, redraw);
  tab.regViewFun(PetModule.ins, PetMsg.PET_RANDOM_OPERATE, onWashed);
  // The souls open with a level.
  followLevel(tab, redraw);
}
