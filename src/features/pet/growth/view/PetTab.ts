import { followLevel } from '#model/followLevel';
import { CBaseView } from '#ui/base/CBaseView';
import type { PetVo } from '../../PetVo';

/** Base of the tabs of `PetWin`, which show one companion. */
export class PetTab extends CBaseView {
  protected pet: PetVo | undefined;

  /** The souls open with a level. */
  override regView(): void {
    followLevel(this, this.onRefresh);
  }

  onUpdate(pet: PetVo): void {
    this.pet = pet;
    this.onRefresh();
  }

  onRefresh(): void {}
}
