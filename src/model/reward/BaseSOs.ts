import { readCosts } from '#tables/core/CostRecord';
import type { ByteReader } from '#tables/core/FieldClasses';
import type { BaseRewardParser } from './BaseRewardParser';
import { type BaseSO, fromRecord, type SOSource } from './BaseSO';

/** A text of records joined by commas, a list of records or finished objects, one record, or nothing. */
export type SOsSource<T extends BaseSO> = string | readonly (T | SOSource)[] | SOSource;
type ItemClass<T> = new (source?: SOSource) => T;

/** A list of prices or prizes. Its items are also properties of the list object, under their indexes. */
export abstract class BaseSOs<T extends BaseSO> {
  [index: number]: T;
  _items: T[] = [];
  _parserList: BaseRewardParser[] | undefined;

  constructor(
    source: SOsSource<T>,
    private readonly itemClass: ItemClass<T>,
  ) {
    this.build(source, itemClass);
  }

  get length(): number {
    return this._items.length;
  }

  get list(): T[] {
    return this._items;
  }

  get item1st(): T | undefined {
    return this._items[0];
  }

  /** The items' parsers by index. The place of an item without a parser stays empty. */
  get parserList(): BaseRewardParser[] {
    if (!this._parserList) {
      this._parserList = [];
      for (const [index, item] of this._items.entries()) {
        if (item.parser) this._parserList[index] = item.parser;
      }
    }
    return this._parserList;
  }

  getItem(index: number): T | undefined {
    return this._items[index];
  }

  foreach(visit: (item: T, index: number) => void): void {
    this._items.forEach(visit);
  }

  /** Replaces the content, in a view that shows a changing list. */
  resetData(source: SOsSource<T>, itemClass = this.itemClass): void {
    this.disposeObj();
    this.build(source, itemClass);
  }

  disposeObj(): void {
    for (const [index, item] of this._items.entries()) {
      item.disposeObj();
      delete this[index];
    }
    this._items = [];
    this._parserList?.forEach((parser) => {
      parser.disposeObj();
    });
    this._parserList = undefined;
  }

  private build(source: SOsSource<T>, itemClass: ItemClass<T>): void {
    this._items = itemsOf(source, itemClass);
    for (const [index, item] of this._items.entries()) this[index] = item;
  }
}

function itemsOf<T extends BaseSO>(source: SOsSource<T>, itemClass: ItemClass<T>): T[] {
  if (!source) return [];
  if (typeof source === 'string') return source.split(',').map((part) => new itemClass(part));
  if (!Array.isArray(source)) return [new itemClass(source as SOSource)];
  const first = source.find((each) => typeof each === 'object' && each !== null);
  if (!first) return [];
  // A list of finished objects is taken over, not copied.
  if (first instanceof itemClass) return source as T[];
  return source.map((each) => new itemClass(each));
}

/** Undefined when the column is empty. */
export function readItems<T extends BaseSO>(reader: ByteReader, itemClass: ItemClass<T>): T[] | undefined {
  return readCosts(reader)?.map((record) => fromRecord(record, () => new itemClass()));
}
