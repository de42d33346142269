import { CBaseView } from '#ui/base/CBaseView';
import type { PetVo } from '../../model/PetVo';

/** Base of the tabs of `PetWin`, which show one companion. */
export class PetTab extends CBaseView {
  protected pet: PetVo | undefined;

  onUpdate(pet: PetVo): void {
    this.pet = pet;
    this.onRefresh();
  }

  onRefresh(): void {}
}
