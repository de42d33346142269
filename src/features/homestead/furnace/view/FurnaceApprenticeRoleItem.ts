import { component } from '#engine/scene/ClassRegistry';
import { PetModule } from '#features/pet/model/PetModule';
import { showFigure } from '#features/pet/view/pieces';
import type { Id } from '#framework/requests/Commands';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { spine } from '#ui/layout/pieces';

const FurnaceApprenticeRoleItemH = bind(
  CBaseView,
  { roleSpine: spine('', { x: 0, y: 0, scale: 0.8 }) },
  { w: 0, h: 0 },
);

/** A companion who tends the fire. */
@component('FurnaceApprenticeRoleItem')
export class FurnaceApprenticeRoleItem extends FurnaceApprenticeRoleItemH {
  setData(petId: Id): void {
    showFigure(this.roleSpine, PetModule.ins.getPet(petId)?.modelURL ?? '');
  }
}
