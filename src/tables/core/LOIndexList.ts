import { LOType } from './LOType';

/** What a column is compared with: a number equals its decimal text. */
export type QueryValue = string | number | boolean | null | undefined;

const NO_ROWS: readonly never[] = Object.freeze([]);

/** The rows of one level of an index: by the value of a column, then by the next column. */
interface IndexLevel {
  isText: boolean;
  buckets: Map<string | number, IndexLevel | object[]>;
}

/** The queries asked so far, as a tree of column names. */
interface QueryNode {
  index: IndexLevel | undefined;
  next: Map<string, QueryNode>;
}

/** A decoded table of rows. The first query by some columns builds an index that answers all later ones. */
export class LOIndexList<Row extends object = object> {
  readonly type = LOType.NORMAL;
  /** By id; of two rows with one id the later stands here, the list keeps both. */
  readonly indexMap = new Map<string | number, Row>();
  private readonly hasTextIds: boolean;
  private readonly queries: QueryNode = { index: undefined, next: new Map() };

  constructor(readonly list: readonly Row[]) {
    this.hasTextIds = isTextColumn(list, 'id');
    for (const row of list) this.indexMap.set(columnOf(row, 'id') as string | number, row);
  }

  get length(): number {
    return this.list.length;
  }

  containsKey(id: QueryValue): boolean {
    return this.get(id) !== undefined;
  }

  get(id: QueryValue): Row | undefined {
    return this.indexMap.get(keyOf(id, this.hasTextIds));
  }

  getList(): readonly Row[] {
    return this.list;
  }

  /** Stops at the first call that returns true. */
  forEach(visit: (row: Row) => unknown): void {
    for (const row of this.list) if (visit(row) === true) return;
  }

  /** The rows whose columns equal the values, in table order. The list is shared: nobody changes it. */
  find(columns: readonly string[], values: readonly QueryValue[]): readonly Row[] {
    if (columns.length === 0) return this.list;
    let found: IndexLevel | object[] | undefined = this.indexOf(columns);
    for (let i = 0; i < columns.length && found; i++) {
      const level = found as IndexLevel;
      found = level.buckets.get(keyOf(values[i], level.isText));
    }
    return (found as Row[] | undefined) ?? NO_ROWS;
  }

  private indexOf(columns: readonly string[]): IndexLevel | undefined {
    let node = this.queries;
    for (const column of columns) {
      let next = node.next.get(column);
      if (!next) {
        next = { index: undefined, next: new Map() };
        node.next.set(column, next);
      }
      node = next;
    }
    node.index ??= buildLevel(this.list, columns);
    return node.index;
  }
}

/** One level of an index and those below it; nothing without a column. */
function buildLevel(rows: readonly object[], [column, ...deeper]: readonly string[]): IndexLevel | undefined {
  if (column === undefined) return undefined;
  const isText = isTextColumn(rows, column);
  const buckets = new Map<string | number, IndexLevel | object[]>();
  for (const row of rows) {
    const key = keyOf(columnOf(row, column), isText);
    const bucket = buckets.get(key) as object[] | undefined;
    if (bucket) bucket.push(row);
    else buckets.set(key, [row]);
  }
  buckets.delete(Number.NaN);
  for (const [key, bucket] of buckets) buckets.set(key, buildLevel(bucket as object[], deeper) ?? bucket);
  return { isText, buckets };
}

function columnOf(row: object, column: string): QueryValue {
  return (row as Record<string, QueryValue>)[column];
}

function isTextColumn(rows: readonly object[], column: string): boolean {
  const [first] = rows;
  return first !== undefined && typeof columnOf(first, column) === 'string';
}

/** Brings a value to the kind of its column without allocating when it is of that kind already. */
function keyOf(value: QueryValue, isText: boolean): string | number {
  if (isText) return typeof value === 'string' ? value : `${value}`;
  if (typeof value === 'number') return value;
  return value === '' || value === null ? Number.NaN : Number(value);
}
