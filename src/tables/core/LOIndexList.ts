import { LOType } from './LOType';

/** What a column is compared with: a number equals its decimal text. */
export type QueryValue = string | number | boolean | null | undefined;

const NO_ROWS: readonly never[] = Object.freeze([]);

/** The rows by the value of a column. Those of one value are sorted by the next column once somebody asks for it. */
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
    let level = this.indexOf(columns);
    const last = columns.length - 1;
    for (let i = 0; i < last; i++) {
      const key = keyOf(values[i], level.isText);
      let found = level.buckets.get(key);
      if (!found) return NO_ROWS;
      if (Array.isArray(found)) {
        found = levelOf(found, columns[i + 1] as string);
        level.buckets.set(key, found);
      }
      level = found;
    }
    return (level.buckets.get(keyOf(values[last], level.isText)) as Row[] | undefined) ?? NO_ROWS;
  }

  private indexOf(columns: readonly string[]): IndexLevel {
    let node = this.queries;
    for (const column of columns) {
      let next = node.next.get(column);
      if (!next) {
        next = { index: undefined, next: new Map() };
        node.next.set(column, next);
      }
      node = next;
    }
    node.index ??= levelOf(this.list, columns[0] as string);
    return node.index;
  }
}

function levelOf(rows: readonly object[], column: string): IndexLevel {
  const isText = isTextColumn(rows, column);
  const buckets: IndexLevel['buckets'] = new Map();
  for (const row of rows) {
    const key = keyOf(columnOf(row, column), isText);
    const bucket = buckets.get(key) as object[] | undefined;
    if (bucket) bucket.push(row);
    else buckets.set(key, [row]);
  }
  buckets.delete(Number.NaN);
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
