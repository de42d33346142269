import { SingletonM } from '#framework/decorators';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { FeatureEntries } from '../FeatureEntries';
import { StorageData, type StorageView } from './StorageData';
import type { StorageTab } from './StorageTab';

/** Which view each tab of a storage box shows. */
@SingletonM
export class StorageBoxReg {
  declare static readonly ins: StorageBoxReg;

  private readonly storageMap = new Map<string, StorageData>();

  static getRegData(uiId: string): StorageData | undefined {
    return StorageBoxReg.ins.storageMap.get(uiId);
  }

  static getView(uiId: string): (new () => StorageView) | undefined {
    return StorageBoxReg.getRegData(uiId)?.viewCls;
  }

  /** Registers all tabs. Every activity has an entry, and the features add the views. */
  reg(): void {
    this.storageMap.clear();
    for (const { clientType } of ActivityTypeConfigLO.getAll()) this.entryOf(clientType);
    FeatureEntries.run('tabs', this);
  }

  regView(uiId: string, viewCls: new () => StorageView, tabCls?: new () => StorageTab): this {
    const entry = this.entryOf(uiId);
    entry.viewCls = viewCls;
    if (tabCls) entry.tab = new tabCls();
    return this;
  }

  /** Adds parameters that the view gets after its UI id. */
  injuectParams(uiId: string, ...params: unknown[]): this {
    this.entryOf(uiId).params.push(...params);
    return this;
  }

  private entryOf(uiId: string): StorageData {
    const entry = this.storageMap.get(uiId) ?? new StorageData(uiId);
    this.storageMap.set(uiId, entry);
    return entry;
  }
}
