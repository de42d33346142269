import { App } from '#framework/App';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import type { AttrValue } from '#model/attribute/AttrValue';
import { buildingClassOf } from './buildingClasses';
import type { InstallationConfig } from './InstallationConfig';
import { InstallationVoData } from './InstallationVoData';
import type { BuildingRecord } from './records';

/** All buildings of one kind, also those that are not built yet. */
export class InstallationLoData {
  private readonly slots = new Map<number, InstallationVoData>();

  constructor(readonly baseLo: InstallationConfig) {
    for (let index = 1; index <= baseLo.limit; index++) this.slots.set(index, this.makeSlot(index));
  }

  get baseId(): number {
    return this.baseLo.id;
  }

  pushChildInfo(record: BuildingRecord): InstallationVoData {
    let slot = this.slots.get(record.index);
    if (!slot) {
      // The server knows of a building for which the table has no place.
      if (record.id !== undefined) App.log.warn('1111模拟经营有唯一id进入了new,大问题', { ...record });
      slot = this.makeSlot(record.index);
      this.slots.set(record.index, slot);
    }
    slot.setInfo(record);
    return slot;
  }

  getChildVos(): InstallationVoData[] {
    return [...this.slots.values()];
  }

  getChildVoToIndex(index: number): InstallationVoData | undefined {
    return this.slots.get(index);
  }

  getChildVo(id: Id | undefined): InstallationVoData | undefined {
    return this.getChildVos().find(({ onlyId }) => onlyId !== undefined && isSameId(id, onlyId));
  }

  /** The building with the lowest level: a condition asks for its level of all that are built. */
  maxLevelVo(): InstallationVoData | undefined {
    const [first, ...others] = this.getChildVos().filter((slot) => slot.isBuildComplete());
    return others.reduce((lowest, slot) => (lowest && slot.level < lowest.level ? slot : lowest), first);
  }

  totalAttrs(): readonly AttrValue[] {
    return this.getChildVos().flatMap((slot) => slot.totalAttrs());
  }

  /** The yield in a minute. */
  totalSpeed(): number {
    return this.baseLo.perMinute(this.unitValue);
  }

  /** The yield in a second. */
  totalValue(): number {
    return Math.floor(this.unitValue / this.baseLo.gatherUnitTimeSecond);
  }

  private makeSlot(index: number): InstallationVoData {
    const Building = buildingClassOf(this.baseLo.clientType) ?? InstallationVoData;
    return new Building(this.baseLo, index);
  }

  private get unitValue(): number {
    return this.getChildVos().reduce((sum, slot) => sum + slot.addTotalValue(), 0);
  }
}
