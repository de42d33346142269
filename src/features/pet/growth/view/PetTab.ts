import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { CBaseView } from '#ui/base/CBaseView';
import type { PetVo } from '../../PetVo';

/** Base of the tabs of `PetWin`, which show one companion. */
export class PetTab extends CBaseView {
  protected pet: PetVo | undefined;

  /** The souls open with a level. */
  override regView(): void {
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_LEVEL_CHANGE, this.onRefresh);
  }

  onUpdate(pet: PetVo): void {
    this.pet = pet;
    this.onRefresh();
  }

  onRefresh(): void {}
}
