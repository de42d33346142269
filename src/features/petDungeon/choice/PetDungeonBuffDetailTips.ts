import { component } from '#engine/scene/ClassRegistry';
import { NamedTextTips } from '#ui/tips/NamedTextTips';
import type { OwnedPower } from '../run/PetDungeonDataMgr';
import { lookOf } from './powerLook';

/** What a skill or a buff of the companion dungeon does. */
@component('PetDungeonBuffDetailTips')
export class PetDungeonBuffDetailTips extends NamedTextTips {
  setData(power: OwnedPower): void {
    const look = lookOf(power, 'PetDungeonBuffDetailTips');
    this.show(look?.name ?? '', look?.desc ?? '');
  }
}
