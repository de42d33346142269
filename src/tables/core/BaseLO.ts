import type { Columns } from './Field';
import type { LOIndexList } from './LOIndexList';
import type { SheetKind } from './LOType';

/** Where the handles get their decoded tables; filled by the table manager. */
export interface TableSource {
  /** Undefined while no archive was opened; an empty table when the archive lacks it. */
  rowsOf(name: string): LOIndexList | undefined;
  constantsOf(name: string): Readonly<Record<string, unknown>> | undefined;
}

/** The handle of one config table. It can be used at any time: before the tables arrive it finds nothing. */
export abstract class BaseLO<C extends Columns = Columns> {
  static source: TableSource | undefined;
  /** All handles by name, so that the manager finds those that the code declares. */
  static readonly handles = new Map<string, BaseLO>();

  abstract readonly type: SheetKind;

  constructor(
    readonly sheetName: string,
    readonly columns: C,
  ) {
    // A handle without columns stands for a table that arrived before its declaration was loaded.
    const known = BaseLO.handles.get(sheetName);
    if (known && Object.keys(known.columns).length > 0) throw new Error(`table: ${sheetName} is declared twice`);
    BaseLO.handles.set(sheetName, this);
  }

  /** Drops what was decoded; the next access asks the source again. */
  abstract forget(): void;

  toString(): string {
    return this.sheetName;
  }
}
