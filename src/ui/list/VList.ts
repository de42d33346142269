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

/** What an item declares as its data; anything for one that declares nothing. */
export type DataOf<Item> = Item extends { dataSource: infer Data } ? NonNullable<Data> : Any;

/** What a list of such items holds: their `dataSource` where they declare it, else what their `setData` takes. */
export type EntryOf<Item> = IsAny<DataOf<Item>> extends true ? Shown<Item> : DataOf<Item>;

/**
 * The list that views use: it shows an array, one item for each element. An item gets its element as
 * `dataSource` before `renderHandler` runs; set the handlers before the array.
 */
@component('VList')
export class VList<Item = Any> extends VirtualList {
  static readonly NX_FLAG = 'VList';
  readonly NX_FLAG = 'VList';
  /** Shown while the array is empty. */
  emptyStateView: NodeLike | null = null;
  /** The next page is asked for when one of this many last items comes into view. */
  loadIndex = 5;
  __page = 1;
  /** The lengths of the array for which a page has been asked. */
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

  /** Draws one item: `(item, index)`. */
  set renderHandler(handler: ((item: Item, index: number) => void) | null) {
    this._cellCallFunc = handler;
    this._setCellCall = (node, index) => this.fillCell(node, index);
  }

  /** Hears taps: `(index, node)`. */
  set selectHandler(handler: CellClickCall | null) {
    this._cellClickCall = handler;
  }

  /** Sizes one cell: `(rect, index)`. */
  set sizeHandler(handler: SetRectCall | null) {
    this._setRectCall = handler;
  }

  /** Loads a further page. The first one this asks for is page 2. */
  set loadHandler(handler: ((page: number) => void) | null) {
    this._cellLoadDataFunc = handler;
  }

  /** The component of a cell that is handed out as its item; without it, the cell's node. */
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

  /** Empties it while other data are on their way: nothing says yet that there are none. */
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

  /** Brings the item to the start of the view at once. */
  scrollTo(index: number): void {
    this.scrollToIndex(index, VirtualListAlign.Start, null);
  }

  tweenTo(index: number, timeMs: number): void {
    this.scrollToIndex(index, VirtualListAlign.Start, timeMs / 1000);
  }

  stopScrollAnim(): void {
    this.stopAnimations();
  }

  /** For an owner that starts its data over from page 1. */
  clearLoader(): void {
    this.__page = 1;
    this._loadrecord.clear();
  }

  /** After a reconnection: asks again for a page that has not come. */
  loadAgain(): void {
    if (this._loadrecord.has(this._array.length)) this._cellLoadDataFunc?.(this.__page);
  }

  /** Whoever presses a row that moves away or goes doesn't mean the one that takes its place. */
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

/** What is still the same row when it is made anew: most have an id, tasks have their text. */
function keyOf(row: Any): unknown {
  return row?.id ?? row?.text ?? row;
}

/** Whether another row has moved to this place, or the one that was there has moved elsewhere. */
function changesHands(place: number, before: unknown[], after: unknown[]): boolean {
  const [from, to] = [before[place], after[place]];
  return from !== to && (after.includes(from) || before.includes(to));
}
