import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { EquipItems, type ItemRow, worthOf } from './EquipItems';
import { expBelow, progressOf, refineCurve } from './equipRows';
import { MartialArtsEquipMgr } from './MartialArtsEquipMgr';

/** The experience items chosen for the selected piece, and the level to which they would bring it. */
@SingletonM
export class MartialArtsEquipRefineCostVoData {
  declare static readonly ins: MartialArtsEquipRefineCostVoData;

  /** The experience of all chosen items. */
  curTotalExp = 0;
  private readonly costMap = new Map<number, number>();

  get newLv(): number {
    const piece = MartialArtsEquipMgr.ins.selectEquipVo;
    return piece ? progressOf(refineCurve(piece), piece.totalExp + this.curTotalExp).level : 0;
  }

  /** Counts by item id, as the request takes them. */
  get useItems(): Record<number, number> {
    return Object.fromEntries(this.costMap);
  }

  /** Drops the materials that were chosen. */
  resetData(): void {
    this.costMap.clear();
    this.curTotalExp = 0;
  }

  amount(itemId: number): number {
    return this.costMap.get(itemId) ?? 0;
  }

  isShowTotalExp(): boolean {
    return this.costMap.size > 0;
  }

  islvLimit(): boolean {
    return this.expToCap <= 0;
  }

  /** Adds or removes one item. False if that is impossible. If none is left, the player sees where to get more. */
  costNum(item: ItemRow, isAdding: boolean): boolean {
    if (isAdding ? this.islvLimit() : this.amount(item.id) === 0) return false;
    if (isAdding && this.spareOf(item) <= 0) {
      EquipItems.ins.parserOf(item)?.notEnoughHandler();
      return false;
    }
    this.add(item, isAdding ? 1 : -1);
    return true;
  }

  /** Adds items, the best first, until they reach the cap or run out. */
  onekeyCost(): void {
    if (this.islvLimit()) return;
    const items = EquipItems.ins.equipRefineCostLos.filter((item) => worthOf(item) > 0 && this.spareOf(item) > 0);
    if (items.length === 0) App.tips.toast('强化材料不足');
    for (const item of items) {
      if (!this.islvLimit()) this.add(item, Math.min(this.spareOf(item), Math.ceil(this.expToCap / worthOf(item))));
    }
  }

  private get expToCap(): number {
    const piece = MartialArtsEquipMgr.ins.selectEquipVo;
    return piece ? expBelow(refineCurve(piece), piece.maxLevel) - piece.totalExp - this.curTotalExp : 0;
  }

  private spareOf(item: ItemRow): number {
    return EquipItems.ins.ownedOf(item) - this.amount(item.id);
  }

  private add(item: ItemRow, count: number): void {
    const amount = this.amount(item.id) + count;
    if (amount > 0) this.costMap.set(item.id, amount);
    else this.costMap.delete(item.id);
    this.curTotalExp += count * worthOf(item);
  }
}
