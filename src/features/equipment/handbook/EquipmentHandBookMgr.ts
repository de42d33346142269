import { SingletonM } from '#framework/decorators';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { EquipmentBaseConfigLO } from '#tables/gear/EquipmentBaseConfigLO';
import { EquipmentSuitConfigLO } from '#tables/gear/EquipmentSuitConfigLO';
import { EquipmentModule } from '../EquipmentModule';
import { EquipmentVoData } from '../EquipmentVoData';

export enum HandBookState {
  NOT_OBTAINED = -1,
  OBTAINED = 0,
  ACTIVATED = 1,
}

/** Every kind of soul is an entry of the handbook. Activating one pays a reward, and adds no attribute. */
@SingletonM
export class EquipmentHandBookMgr {
  declare static readonly ins: EquipmentHandBookMgr;

  private readonly displaySouls = new Map<number, EquipmentVoData>();

  get isOpen(): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.EQUIPMENT_HANDBOOK);
  }

  handBookState(baseId: number): HandBookState {
    const { historyEquipIds, activeEquip } = EquipmentModule.ins;
    if (!historyEquipIds.has(baseId)) return HandBookState.NOT_OBTAINED;
    return activeEquip.has(baseId) ? HandBookState.ACTIVATED : HandBookState.OBTAINED;
  }

  /** The kinds that can be activated now. One request does it for all of them. */
  get handBookOneKeyActivateBaseId(): number[] {
    const ids = EquipmentBaseConfigLO.getAll().map(({ id }) => id);
    return ids.filter((id) => this.handBookState(id) === HandBookState.OBTAINED);
  }

  get handBookIsCanOneKeActivate(): boolean {
    return this.handBookOneKeyActivateBaseId.length > 0;
  }

  /** Whether an entry can be activated on the handbook's tab of suits, or on the one of single pieces. */
  hasWaiting({ ofSuits }: { ofSuits: boolean }): boolean {
    return this.handBookOneKeyActivateBaseId.some((id) => !!EquipmentBaseConfigLO.get(id)?.suitType === ofSuits);
  }

  /** Suits whose first effect needs fewer pieces come first. */
  get suitTypeStrArr(): string[] {
    const thresholds = EquipmentSuitConfigLO.getAll().filter(({ type }) => type);
    return [...new Set(thresholds.sort((a, b) => a.amount - b.amount).map(({ type }) => type))];
  }

  /** The highest first; one that only suits have is left out. */
  get compsQualityArr(): number[] {
    return [...new Set(this.suitLoByType('').map(({ quality }) => quality))].reverse();
  }

  /** The lowest quality first. */
  suitLoByType(suitType: string) {
    return [...EquipmentBaseConfigLO.getMulti(['suitType'], [suitType])].sort((a, b) => a.quality - b.quality);
  }

  /** The kinds that belong to no suit. */
  compsLoByQuality(quality: number) {
    return EquipmentBaseConfigLO.getMulti(['quality', 'suitType'], [quality, '']);
  }

  /** The one soul that stands for a kind; its id is the kind's, negated. */
  createHandBookVo(baseId: number): EquipmentVoData {
    const record = { id: -baseId, configId: baseId, level: 0, locked: false, washTimes: 0 };
    const soul = this.displaySouls.get(baseId) ?? new EquipmentVoData().setEquipmentInfo(record);
    this.displaySouls.set(baseId, soul);
    return soul;
  }
}
