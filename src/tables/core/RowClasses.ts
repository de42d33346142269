import type { BaseLO } from './BaseLO';
import type { Columns, RecordOf } from './Field';
import type { QueryValue } from './LOIndexList';
import type { RowLO } from './RowLO';

/**
 * The row classes by the name of their table. A class adds itself by declaration merging, and the table
 * then gives rows of that class:
 *
 *     @rowClass('HSkillConfigLO')
 *     export class HSkillConfig extends rowOf(HSkillConfigLO) { … }
 *     declare module '#tables/core/RowClasses' { interface RowClasses { HSkillConfigLO: HSkillConfig } }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface RowClasses {}

export type RowOf<Name extends string, C extends Columns> = Name extends keyof RowClasses
  ? RowClasses[Name]
  : RecordOf<C> & { readonly modcltsname: string };

type RowConstructor<Row> = new () => Row;

/** The look-ups of a row class, which answers for its table. */
interface RowStatics<C extends Columns> {
  readonly sheetName: string;
  get<Row>(this: RowConstructor<Row>, id: string | number): Row | undefined;
  has(id: string | number): boolean;
  getAll<Row>(this: RowConstructor<Row>): readonly Row[];
  getMulti<Row>(
    this: RowConstructor<Row>,
    keys: readonly (keyof C & string)[],
    values: readonly QueryValue[],
    useCache?: boolean,
  ): readonly Row[];
  getMultiOne<Row>(
    this: RowConstructor<Row>,
    keys: readonly (keyof C & string)[],
    values: readonly QueryValue[],
  ): Row | undefined;
  getDefault<Row>(this: RowConstructor<Row>): Row | undefined;
  getLast<Row>(this: RowConstructor<Row>): Row | undefined;
}

const classes = new Map<string, new () => object>();

/** Base of a row class: the columns of its table as typed members, and the table's look-ups as statics. */
export function rowOf<C extends Columns>(
  table: BaseLO<C>,
): RowConstructor<RecordOf<C> & { readonly modcltsname: string }> & RowStatics<C> {
  const handle = table as unknown as RowLO;
  class ConfigRow {
    static readonly sheetName = table.sheetName;
    static get = handle.get.bind(handle);
    static has = handle.has.bind(handle);
    static getAll = handle.getAll.bind(handle);
    static getMulti = handle.getMulti.bind(handle);
    static getMultiOne = handle.getMultiOne.bind(handle);
    static getDefault = handle.getDefault.bind(handle);
    static getLast = handle.getLast.bind(handle);
  }
  return ConfigRow as never;
}

/** Rows of that table become instances of the class. */
export function rowClass(tableName: string) {
  return (cls: new () => object): void => {
    const known = classes.get(tableName);
    if (known && known !== cls) throw new Error(`rowClass: two classes for the rows of ${tableName}`);
    classes.set(tableName, cls);
  };
}

export function rowClassOf(tableName: string): (new () => object) | undefined {
  return classes.get(tableName);
}
