import { TouchInput } from '#engine/input/TouchInput';
import { type AnyClass, ClassRegistry, component } from '#engine/scene/ClassRegistry';
import type { NodeLike } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { Logger } from '#framework/Logger';
import { type CellClickCall, type SetRectCall, VirtualList } from './VirtualList';
import { VirtualListAlign } from './VirtualListLayoutType';

// biome-ignore lint/suspicious/noExplicitAny: a list that is found by its name doesn't tell its items
type Any = any;
type IsAny<T> = 0 extends 1 & T ? true : false;
type Shown<Item> = Item extends { setData(data: infer Data, ...rest: never[]): unknown } ? Data : Any;

/** The type of an item's `dataSource`, or `any` if it declares none. */
export type DataOf<Item> = Item extends { dataSource: infer Data } ? NonNullable<Data> : Any;

/** The entries of a list of such items: the type of their `dataSource`, or else that of the parameter of `setData`. */
export type EntryOf<Item> = IsAny<DataOf<Item>> extends true ? Shown<Item> : DataOf<Item>;

/**
 * The list for views. It shows an array, with one item for each element. An item gets its element as `dataSource`
 * before `renderHandler` is called. Set the handlers before the array.
 */
@component('VList')
export class VList<Item = Any> extends VirtualList {
  static readonly NX_FLAG = 'VList';
  readonly NX_FLAG = 'VList';
  /** Shown while the array is empty. */
  emptyStateView: NodeLike | null = null;
  /** The next page is requested when one of the last items, as many as this, becomes visible. */
  loadIndex = 5;
  __page = 1;
  /** Lengths of the array at which a page was requested. */
  _loadrecord = new Set<number>();
  _array: EntryOf<Item>[] = [];
  _componentType: AnyClass | null = null;
  _cellCallFunc: ((item: Item, index: number) => void) | null = null;
  _cellLoadDataFunc: ((page: number) => void) | null = null;

  override onEnable(): void {
    super.onEnable();
    this.clearLoader();
  }

  override onDisable(): void {
    super.onDisable();
    this.clearLoader();
  }

  /** Called with `(item, index)` to draw an item. */
  set renderHandler(handler: ((item: Item, index: number) => void) | null) {
    this._cellCallFunc = handler;
    this._setCellCall = (node, index) => this.fillCell(node, index);
  }

  /** Called with `(index, node)` when an item is tapped. */
  set selectHandler(handler: CellClickCall | null) {
    this._cellClickCall = handler;
  }

  /** Called with `(rect, index)` to set the size of a cell. */
  set sizeHandler(handler: SetRectCall | null) {
    this._setRectCall = handler;
  }

  /** Loads another page. The first call is for page 2. */
  set loadHandler(handler: ((page: number) => void) | null) {
    this._cellLoadDataFunc = handler;
  }

  /** The component of a cell that handlers get as the item. Without it they get the cell's node. */
  set componentType(cls: AnyClass | null) {
    this._componentType = cls;
  }

  get array(): EntryOf<Item>[] {
    return this._array;
  }
  set array(value: readonly EntryOf<Item>[] | null | undefined) {
    this.replaceRows((value ?? []) as EntryOf<Item>[]);
    if (this.emptyStateView) this.emptyStateView.visible = this._array.length === 0;
    this.num = this._array.length;
  }

  /** Empties the list while new data is loading, without the sign for an empty list. */
  clear(): void {
    this.array = [];
    if (this.emptyStateView) this.emptyStateView.visible = false;
  }

  getItem(index: number): EntryOf<Item> {
    return this._array[index];
  }

  get cellWidth(): number {
    return this._cloneNode?.w ?? 0;
  }

  /** Scrolls at once, so that this item is the first one visible. */
  scrollTo(index: number): void {
    this.scrollToIndex(index, VirtualListAlign.Start, null);
  }

  tweenTo(index: number, timeMs: number): void {
    this.scrollToIndex(index, VirtualListAlign.Start, timeMs / 1000);
  }

  stopScrollAnim(): void {
    this.stopAnimations();
  }

  /** Call it when the data starts again from page 1. */
  clearLoader(): void {
    this.__page = 1;
    this._loadrecord.clear();
  }

  /** Call it after a reconnection. If a page has not arrived, it is requested again. */
  loadAgain(): void {
    if (this._loadrecord.has(this._array.length)) this._cellLoadDataFunc?.(this.__page);
  }

  /** Replaces the rows. If the pressed row moves or is removed, the press is dropped, so that it hits no other row. */
  private replaceRows(rows: EntryOf<Item>[]): void {
    const place = this.pressedIndex;
    if (place >= 0 && changesHands(place, this._array.map(keyOf), rows.map(keyOf))) TouchInput.ins.cover();
    this._array = rows;
  }

  private fillCell(node: Node, index: number): void {
    const cls = this._componentType;
    const item: Any = cls ? node.getComponent(cls) : node;
    if (!item) {
      Logger.error(`${ClassRegistry.nameOf(cls as AnyClass) ?? cls?.name}没有挂载组件`);
      return;
    }
    item.dataSource = this._array[index];
    this._cellCallFunc?.(item, index);
    this.loadMore(index);
  }

  private loadMore(index: number): void {
    const { length } = this._array;
    if (!this._cellLoadDataFunc || length <= this.loadIndex || index < length - this.loadIndex) return;
    if (this._loadrecord.has(length)) return;
    this._loadrecord.add(length);
    this._cellLoadDataFunc(++this.__page);
  }
}

/** Identifies a row whose data object is new. Most rows have an id, tasks have their text. */
function keyOf(row: Any): unknown {
  return row?.id ?? row?.text ?? row;
}

/** Whether another row has moved to this place, or the one here has moved elsewhere. */
function changesHands(place: number, before: unknown[], after: unknown[]): boolean {
  const [from, to] = [before[place], after[place]];
  return from !== to && (after.includes(from) || before.includes(to));
}
