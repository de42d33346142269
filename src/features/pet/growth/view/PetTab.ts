import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import type { PetVo } from '../../PetVo';
import { PetStageView } from './PetStageView';

const PetTabH = bind(CBaseView, { stageView: view(() => PetStageView) }, { gap: 14 });

/** Base of the tabs of `PetWin`: the companion on its stage, and below it what the tab does. */
export class PetTab extends PetTabH {
  protected pet: PetVo | undefined;

  onUpdate(pet: PetVo): void {
    this.pet = pet;
    this.onRefresh();
  }

  onRefresh(): void {}
}
