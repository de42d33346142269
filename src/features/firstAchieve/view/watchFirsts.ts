import { MartialArtsMsg } from '#features/martialArts/MartialArtsMsg';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { PetModule } from '#features/pet/model/PetModule';
import { PetMsg } from '#features/pet/PetMsg';
import { followReconnection } from '#login/account/followReconnection';
import type { CBaseGameUI } from '#ui/base/CBaseGameUI';

/** In `regView`: hears of every first achievement that is reached or claimed. */
export function watchFirsts(view: CBaseGameUI, redraw: () => unknown): void {
  view.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_ACH_UPDATA, redraw);
  view.regViewFun(PetModule.ins, PetMsg.PET_ACH_UPDATA, redraw);
  followReconnection(view, redraw);
}
