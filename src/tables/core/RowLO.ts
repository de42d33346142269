import { BaseLO } from './BaseLO';
import type { Columns } from './Field';
import { LOIndexList, type QueryValue } from './LOIndexList';
import { LOType } from './LOType';

const EMPTY = new LOIndexList<never>([]);

/** The handle of a table of rows. Rows and lists are shared by everybody who asks: nobody changes them. */
export class RowLO<Row extends object = object, C extends Columns = Columns> extends BaseLO<C> {
  readonly type = LOType.TYPENORMAL;
  private decoded: LOIndexList<Row> | undefined;

  get(id: string | number): Row | undefined {
    return this.rows.get(id);
  }

  has(id: string | number): boolean {
    return this.rows.containsKey(id);
  }

  /** In table order. */
  getAll(): readonly Row[] {
    return this.rows.list;
  }

  /** All rows whose columns equal the values, in table order. With `useCache` false the list is the caller's own. */
  getMulti(keys: readonly (keyof Row & string)[], values: readonly QueryValue[], useCache = true): readonly Row[] {
    const found = this.rows.find(keys, values);
    return useCache ? found : found.slice();
  }

  getMultiOne(keys: readonly (keyof Row & string)[], values: readonly QueryValue[]): Row | undefined {
    return this.rows.find(keys, values)[0];
  }

  getDefault(): Row | undefined {
    return this.rows.list[0];
  }

  getLast(): Row | undefined {
    const { list } = this.rows;
    return list[list.length - 1];
  }

  override forget(): void {
    this.decoded = undefined;
  }

  private get rows(): LOIndexList<Row> {
    if (this.decoded) return this.decoded;
    this.decoded = BaseLO.source?.rowsOf(this.sheetName) as LOIndexList<Row> | undefined;
    return this.decoded ?? EMPTY;
  }
}
