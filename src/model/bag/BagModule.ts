import { App } from '#framework/App';
import { Dictionary } from '#framework/core/Dictionary';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { ItemModuleIdx } from '#net/protocol/ItemModuleIdx';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { lightFunction } from '#ui/frames/functionRed';
import { isFunctionOpen } from '../isFunctionOpen';
import { lateModel } from '../lateModel';
import { OwnedLooks } from '../OwnedLooks';
import { PlayerModule } from '../player/PlayerModule';
import type { RewardRecord } from '../reward/RewardRecord';
import { RewardType } from '../reward/RewardType';
import { BagMsg } from './BagMsg';
import { compositionFrom, compositionOf } from './compositions';
import { ItemType, type ItemUseType } from './ItemType';
import { ItemVo } from './ItemVo';
import type { ItemRecord } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    BagModule: BagModule;
  }
}

interface BagInfo {
  itemVos?: readonly ItemRecord[];
  /** All kinds of items that the player has ever owned. */
  itemHistory?: number[];
}

type ItemsById = Map<number, ItemVo>;
const NONE: ReadonlyMap<number, ItemVo> = new Map();

/** The player's items, by id, by type, and by type and kind. */
@MVCRegister('BagModule')
export class BagModule extends BaseModule {
  declare static readonly ins: BagModule;
  static override readonly moduleId = ItemModuleIdx.MODULE;

  private readonly byId = new Dictionary<ItemVo>();
  private readonly byType = new Map<string, ItemsById>();
  private readonly byKind = new Map<string, Map<number, ItemsById>>();
  private info: BagInfo = {};
  private history = new Set<number>();

  get itemsMap(): Dictionary<ItemVo> {
    OwnedLooks.ins.count++;
    return this.byId;
  }

  override onInit(info?: BagInfo): void {
    this.byId.clear();
    this.byType.clear();
    this.byKind.clear();
    this.info = info ?? {};
    this.history = new Set(this.info.itemHistory);
    this.addItemByVO(this.info.itemVos ?? []);
  }

  override onEnterGame(): void {
    this.checkRedPoint();
  }

  getItemById(id: number): ItemVo | undefined {
    return this.itemsMap.getByKey(id);
  }

  getItemByType(itemType: string): ReadonlyMap<number, ItemVo> {
    OwnedLooks.ins.count++;
    return this.byType.get(itemType) ?? NONE;
  }

  getItems(type: ItemType, baseId: number): ItemVo[] {
    return [...this.stacksOf(type.name, baseId).values()];
  }

  getItemsByType(useType: ItemUseType): ItemVo[] {
    return this.itemsMap.getValues().filter((item) => item.lo.useType === useType.name);
  }

  /** The first stack of this kind in the bag. */
  getItemByBaseID(baseId: number): ItemVo | undefined {
    const itemType = ItemConfigLO.get(baseId)?.itemType;
    if (itemType === undefined) return undefined;
    for (const item of this.stacksOf(itemType, baseId).values()) return item;
    return undefined;
  }

  getItemNumByBaseID(baseId: number): number {
    return this.getItemByBaseID(baseId)?.amount ?? 0;
  }

  checkHasItemType(ids: readonly number[], itemType: string): boolean {
    const items = this.getItemByType(itemType);
    return ids.some((id) => items.has(id));
  }

  isHistoryObtain(baseId: number): boolean {
    return this.history.has(baseId);
  }

  checkIsSynthesisId(baseId: number) {
    return compositionFrom(baseId);
  }

  checkIsSynthesisRewardId(baseId: number) {
    return compositionOf(baseId);
  }

  /** The amounts in the records are new totals: 0 removes a stack. */
  addItemByVO(records: ItemRecord | readonly ItemRecord[], notify = true): void {
    for (const record of [records].flat() as ItemRecord[]) this.keep(record);
    this.timer.callLater(this, this.checkRedPoint);
    if (notify) this.updateModel(BagMsg.PACK_CHANGE);
  }

  removeItems(ids: number | readonly number[], notify = true): void {
    for (const id of [ids].flat() as number[]) this.remove(id);
    this.timer.callLater(this, this.checkRedPoint);
    if (notify) this.updateModel(BagMsg.PACK_CHANGE);
  }

  writeReward(record: RewardRecord): void {
    if (record.type !== RewardType.ITEM.name || !record.contents) return;
    for (const entry of [record.contents].flat() as ItemRecord[]) {
      const { id, baseId, amount, content, timeLine } = entry;
      this.remember(baseId);
      this.addItemByVO({ id, baseId, amount, content, timeLine, owner: PlayerModule.ins.id }, false);
    }
    this.updateModel(BagMsg.PACK_CHANGE);
  }

  /** The amounts in a cost's records are new totals, too. */
  writeCost(record: RewardRecord): void {
    this.writeReward(record);
  }

  /** Lights the red points when something can be opened or composed, one for each tab. */
  checkRedPoint(): void {
    if (!isFunctionOpen('BACKPACK')) return;
    const chips = [...this.getItemByType(ItemType.CHIP.name).values()];
    const hasOwnTab = isFunctionOpen('FRAGMENT_BACKPACK');
    const boxes = this.itemsMap.getValues().filter((item) => item.isBox);
    const hasManuals = isFunctionOpen('MNEMONIC_BACKPACK');
    const manuals = hasManuals ? boxes.filter(({ type }) => type === ItemType.MNEMONIC.name) : [];
    if (hasManuals) lightFunction('MNEMONIC_BACKPACK', manuals.length > 0);
    lightFunction(
      'ITEM_BACKPACK',
      boxes.length > manuals.length || (!hasOwnTab && chips.some((item) => item.composeLO)),
    );
    if (hasOwnTab)
      lightFunction(
        'FRAGMENT_BACKPACK',
        chips.some((item) => item.composeLO?.costItems?.isEnough() ?? false),
      );
  }

  private stacksOf(itemType: string, baseId: number): ReadonlyMap<number, ItemVo> {
    OwnedLooks.ins.count++;
    return this.byKind.get(itemType)?.get(baseId) ?? NONE;
  }

  private keep(record: ItemRecord): void {
    if (!record.amount) {
      this.remove(record.id);
      return;
    }
    const itemType = ItemConfigLO.get(record.baseId)?.itemType;
    if (itemType === undefined) return;
    const item = this.getItemById(record.id) ?? App.pool.get(ItemVo);
    item.vo = record;
    this.byId.push(record.id, item);
    ensure(this.byType, itemType, () => new Map()).set(record.id, item);
    const kinds = ensure(this.byKind, itemType, () => new Map<number, ItemsById>());
    ensure(kinds, record.baseId, () => new Map()).set(record.id, item);
    lateModel('PetModule')?.onItemChange(item);
    lateModel('VeinModule')?.onItemChange();
  }

  private remove(id: number): void {
    const item = this.getItemById(id);
    if (!item) return;
    this.byId.removeByKey(id);
    this.byType.get(item.type)?.delete(id);
    this.byKind.get(item.type)?.get(item.baseId)?.delete(id);
  }

  private remember(baseId: number): void {
    if (this.history.has(baseId)) return;
    this.history.add(baseId);
    this.updateModel(BagMsg.ITEM_HISTORY_UPDATE);
  }
}

function ensure<K, V>(map: Map<K, V>, key: K, make: () => V): V {
  let value = map.get(key);
  if (value === undefined) {
    value = make();
    map.set(key, value);
  }
  return value;
}
