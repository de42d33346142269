import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import type { PetVo } from '../model/PetVo';
import { PetBuffBox } from './PetBuffBox';
import { forEachPassive, passiveRows } from './passiveCells';

const PetBuffGridH = bind(
  CBaseView,
  passiveRows(() => PetBuffBox),
  { gap: 8 },
);

/** The passives of a companion: four of its own, and four that its soul may bring. */
@component('PetBuffGrid')
export class PetBuffGrid extends PetBuffGridH {
  /** Shows the soul's row, locked, for a companion without souls, too. */
  showsLocks = false;

  setData(pet: PetVo | undefined, buffs = pet?.buffMap ?? {}): void {
    const isSoulClosed = !!pet && !pet.isSoul;
    this.soulBox.visible = this.showsLocks || !isSoulClosed;
    this.baseBox.y = this.soulBox.visible ? -this.soulBox.y : 0;
    forEachPassive<PetBuffBox, (typeof buffs)[string]>(this, buffs, (cell, buff, isSoul) => {
      const isLocked = isSoul && isSoulClosed;
      cell.setData(isLocked ? null : buff);
      if (isLocked) cell.setLock();
    });
  }
}
