import { App } from '#framework/App';
import { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import type { GemRecord, GemstoneLoginInfo, SlotMap } from '../records';
import { GemstoneVoData } from './GemstoneVoData';
import { typeKeyOf } from './gemRows';

/** The free gems of one type and level. */
export interface GemGroup {
  readonly type: string;
  readonly level: number;
  readonly count: number;
  readonly onlyIds: readonly string[];
}

/** The gems that the player owns, and the slots in which they sit. Both gemstone screens count by it. */
export class GemStock {
  /** The slots of each card, by its id. */
  gemstoneInlayInfo: Record<number, SlotMap> = {};
  /** Rises with every change of gems or slots: what was worked out from them before is out of date. */
  revision = 0;
  private readonly gems = new Map<string, GemstoneVoData>();
  /** In the order of their arrival. */
  private readonly idsByType = new Map<string, Set<string>>();
  private readonly wearCounts = new Map<string, number>();
  private readonly groupsByStyle = new Map<number, GemGroup[]>();

  gemstoneVoToOnlyId(onlyId: string | undefined): GemstoneVoData | undefined {
    return this.gems.get(onlyId ?? '');
  }

  getGemstoneVosByType(typeKey: string): GemstoneVoData[] {
    return [...(this.idsByType.get(typeKey) ?? [])].flatMap((onlyId) => this.gems.get(onlyId) ?? []);
  }

  /** The one stack of a type with one attribute, if it has a free gem. */
  freeStack(type: string, level: number): GemstoneVoData | undefined {
    const [stack] = this.getGemstoneVosByType(typeKeyOf(type, level));
    return stack && stack.residueCount > 0 ? stack : undefined;
  }

  /** How many gems of a type and level there are, inlaid ones, too. */
  getGemstoneTotalCount(type: string, level: number): number {
    return this.getGemstoneVosByType(typeKeyOf(type, level)).reduce((sum, gem) => sum + this.totalCount(gem), 0);
  }

  gemstoneWearOnlyId(cardId: number, slot: number): string | undefined {
    return this.gemstoneInlayInfo[cardId]?.[slot];
  }

  /** A slot that names a gem which is gone counts as empty. */
  wornIn(cardId: number, slot: number): GemstoneVoData | undefined {
    return this.gemstoneVoToOnlyId(this.gemstoneWearOnlyId(cardId, slot));
  }

  wornBy(cardId: number): GemstoneVoData[] {
    return Object.values(this.gemstoneInlayInfo[cardId] ?? {}).flatMap((onlyId) => this.gems.get(onlyId) ?? []);
  }

  gemstoneTypesToStyle(styleId: number): string[] {
    return GemstoneConfigLO.getMulti(['styleBaseId'], [styleId]).map(({ type }) => type);
  }

  /** The highest level first. Every slot of every card asks for its red point, so they are kept until a change. */
  freeGroups(styleId: number): readonly GemGroup[] {
    let groups = this.groupsByStyle.get(styleId);
    if (!groups) {
      const types = new Set(this.gemstoneTypesToStyle(styleId));
      groups = [...this.idsByType.keys()].flatMap((key) => this.groupOf(key, types)).sort((a, b) => b.level - a.level);
      this.groupsByStyle.set(styleId, groups);
    }
    return groups;
  }

  /** The gem that was in the slot is free again. */
  putIn(cardId: number, slot: number, onlyId: string): void {
    this.takeOut(cardId, slot);
    this.gemstoneInlayInfo[cardId] = { ...this.gemstoneInlayInfo[cardId], [slot]: onlyId };
    this.markWorn(onlyId, true);
  }

  takeOut(cardId: number, slot: number): void {
    const onlyId = this.gemstoneWearOnlyId(cardId, slot);
    if (!onlyId) return;
    delete this.gemstoneInlayInfo[cardId]?.[slot];
    this.markWorn(onlyId, false);
  }

  restock({ singleVos, doubledVos, gemstoneInlayInfo }: Partial<GemstoneLoginInfo>): void {
    for (const map of [this.gems, this.idsByType, this.wearCounts]) map.clear();
    for (const record of [...(singleVos ?? []), ...(doubledVos ?? [])]) this.addVoMap(record);
    this.gemstoneInlayInfo = gemstoneInlayInfo ?? {};
    for (const slots of Object.values(this.gemstoneInlayInfo)) {
      for (const onlyId of Object.values(slots ?? {})) this.countWorn(onlyId, 1);
    }
    this.dropGroups();
  }

  /** The record tells how things stand after the change; it is no addition. */
  addVoMap(record: GemRecord | undefined): void {
    if (!record) return;
    if (!record.id) {
      App.log.warn('宝石vo创建异常', record);
      return;
    }
    const gem = new GemstoneVoData(record);
    this.gems.set(gem.onlyId, gem);
    if (gem.gemstoneType)
      this.idsByType.set(gem.typeKey, (this.idsByType.get(gem.typeKey) ?? new Set<string>()).add(gem.onlyId));
    this.dropGroups();
  }

  recoverGemstoneVo(onlyId: string, count: number): void {
    const gem = this.gems.get(onlyId);
    if (!gem) return;
    if (count < this.totalCount(gem)) {
      gem.residueCount -= count;
    } else {
      this.gems.delete(onlyId);
      this.wearCounts.delete(onlyId);
      this.idsByType.get(gem.typeKey)?.delete(onlyId);
    }
    this.dropGroups();
  }

  private totalCount(gem: GemstoneVoData): number {
    return gem.isDoubleAttr ? 1 : gem.residueCount + (this.wearCounts.get(gem.onlyId) ?? 0);
  }

  private groupOf(typeKey: string, types: ReadonlySet<string>): GemGroup | [] {
    const free = this.getGemstoneVosByType(typeKey).filter(
      (gem) => gem.residueCount > 0 && types.has(gem.gemstoneType),
    );
    const [first] = free;
    if (!first) return [];
    const count = free.reduce((sum, gem) => sum + gem.residueCount, 0);
    return { type: first.gemstoneType, level: first.level, count, onlyIds: free.map(({ onlyId }) => onlyId) };
  }

  private markWorn(onlyId: string, isWorn: boolean): void {
    this.countWorn(onlyId, isWorn ? 1 : -1);
    this.gems.get(onlyId)?.updateIsInlay(isWorn);
    this.dropGroups();
  }

  private countWorn(onlyId: string, step: number): void {
    this.wearCounts.set(onlyId, Math.max(0, (this.wearCounts.get(onlyId) ?? 0) + step));
  }

  /** Called when the gems have changed. They are grouped again when the groups are next asked for. */
  private dropGroups(): void {
    this.revision++;
    this.groupsByStyle.clear();
  }
}
