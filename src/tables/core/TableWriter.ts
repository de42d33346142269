import { strToU8, type Zippable, zipSync } from 'fflate';
import { Byte } from '#framework/core/Byte';
import {
  BIGSHEET_SPLITFLAG,
  BigSmallSHEET_SPLITFLAG,
  BODY_SPLITFLAG,
  ENTRY,
  formatFields,
  SMALLSHEET_SPLITFLAG,
  TEXT_SPLITFLAG,
} from './archiveFormat';
import type { BaseLO } from './BaseLO';
import { type CostRecord, NO_COST } from './CostRecord';
import type { Columns, Field, SampleOf } from './Field';
import { inputsOf } from './FormulaMap';
import { LOType } from './LOType';
import type { RowLO } from './RowLO';
import type { ValueLO } from './ValueLO';
import '../formulas/index';

/** A table with the values it is to hold. */
export interface TableSample {
  readonly table: BaseLO;
  readonly records: readonly Readonly<Record<string, unknown>>[];
}

type SampleRow<C extends Columns> = SampleOf<C> & Required<Pick<SampleOf<C>, 'id' & keyof C>>;

/** Sample rows; a column left out is 0, '', false or absent. */
export function rows<C extends Columns>(table: RowLO<object, C>, records: readonly SampleRow<C>[]): TableSample {
  return { table, records };
}

/** Sample values of a table of constants. */
export function values<C extends Columns>(table: ValueLO<C>, record: SampleOf<C>): TableSample {
  return { table, records: [record] };
}

/**
 * Packs tables into the archive that the client downloads. Several samples of one table follow each other.
 * Throws at a value that its column cannot hold.
 */
export function packTables(samples: readonly TableSample[], version = '1'): Uint8Array {
  const writer = new TableWriter();
  for (const sample of samples) writer.add(sample);
  return writer.finish(version);
}

/** Packs tables into the archive, one after the other. */
class TableWriter {
  private readonly entries: Zippable = {};
  /** Sub-sheets by the name of their table. */
  private readonly sheets = new Map<string, string[]>();
  private readonly structures = new Map<string, string>();
  private readonly bytes = new Byte();
  private strings = new TextTable();
  private languageTexts = new TextTable();
  /** Table, record and column being written, for the message of an error. */
  private place = '';

  add({ table, records }: TableSample): void {
    this.bytes.clear();
    this.strings = new TextTable();
    this.languageTexts = new TextTable();
    const isRowTable = table.type === LOType.TYPENORMAL;
    this.place = table.sheetName;
    if (isRowTable) this.writeCount(records.length, 0xffff);
    const columns = Object.entries(table.columns);
    for (const [name, field] of columns) {
      for (const record of records) {
        this.place = `${table.sheetName} ${isRowTable ? `${record['id']} ` : ''}${name}`;
        this.write(field, record[name]);
      }
    }
    const subSheets = this.sheets.get(table.sheetName) ?? [];
    const entry = subSheets.length === 0 ? table.sheetName : `${table.sheetName}_${subSheets.length + 1}`;
    this.entries[entry] = this.bytes.filled.slice();
    const parts = [entry, table.type, this.strings.joined, this.languageTexts.joined, this.describe(table.columns)];
    subSheets.push(parts.join(BODY_SPLITFLAG));
    this.sheets.set(table.sheetName, subSheets);
  }

  finish(version: string): Uint8Array {
    this.entries[ENTRY.version] = strToU8(version);
    this.entries[ENTRY.structures] = strToU8(
      [...this.structures].map(([name, fields]) => `${name}:${fields}`).join(';'),
    );
    const sheets = [...this.sheets].map(
      ([name, subSheets]) => `${name}${BigSmallSHEET_SPLITFLAG}${subSheets.join(SMALLSHEET_SPLITFLAG)}`,
    );
    this.entries[ENTRY.catalogue] = strToU8(sheets.join(BIGSHEET_SPLITFLAG));
    // Stored without packing: servers pack what they send, and the whole better than its parts (173 kB instead of 246).
    return zipSync(this.entries, { level: 0 });
  }

  private describe(columns: Columns): string {
    for (const field of Object.values(columns)) this.describeStructures(field);
    return formatFields(Object.entries(columns).map(([name, { chain }]) => ({ name, chain })));
  }

  private describeStructures(field: Field): void {
    if (field.inner) this.describeStructures(field.inner);
    if (!field.columns) return;
    const fields = this.describe(field.columns);
    const known = this.structures.get(field.token);
    if (known !== undefined && known !== fields) {
      throw new Error(`${this.place}: the structure ${field.token} has other columns in another table`);
    }
    this.structures.set(field.token, fields);
  }

  private write(field: Field, value: unknown): void {
    const { bytes } = this;
    switch (field.token) {
      case LOType.Int:
        bytes.writeInt32(this.whole(value, -0x80000000, 0x7fffffff));
        return;
      case LOType.UInt8:
        bytes.writeByte(this.whole(value, 0, 0xff));
        return;
      case LOType.Float:
        bytes.writeFloat64((value as number | undefined) ?? 0);
        return;
      case LOType.boolean:
        bytes.writeByte(value ? 1 : 0);
        return;
      case LOType.string:
        bytes.writeUint32(this.strings.add((value as string | undefined) ?? ''));
        return;
      case LOType.Lang:
        bytes.writeUint32(this.languageTexts.add((value as string | undefined) ?? ''));
        return;
      case LOType.Array:
        this.writeList((value as unknown[] | undefined) ?? [], (entry) => this.write(field.inner as Field, entry));
        return;
      case LOType.Dict:
        this.writeList(entriesOf(value), ([key, entry]) => {
          bytes.writeVariable(`${key}`);
          this.write(field.inner as Field, entry);
        });
        return;
      case 'CostSO':
      case 'RewardSO':
        this.writeCost(value ? costOf(value) : { type: NO_COST });
        return;
      case 'CostSOs':
      case 'RewardSOs':
        this.writeList(
          typeof value === 'string' ? value.split(',') : ((value as unknown[] | undefined) ?? []),
          (entry) => this.writeCost(costOf(entry)),
        );
        return;
      case 'FormulaField':
        this.writeFormula((value as string | undefined) ?? '');
        return;
    }
    if (field.columns) {
      const record = (value ?? {}) as Record<string, unknown>;
      for (const [name, member] of Object.entries(field.columns)) this.write(member, record[name]);
    } else if (field.inner) {
      this.write(field.inner, value);
    } else {
      throw new Error(`${this.place}: nobody knows how to write a ${field.token}`);
    }
  }

  private writeList<T>(list: readonly T[], writeEntry: (entry: T) => void): void {
    this.bytes.writeByte(this.whole(list.length, 0, 0xff));
    for (const entry of list) writeEntry(entry);
  }

  private writeCount(count: number, most: number): void {
    this.bytes.writeUint16(this.whole(count, 0, most));
  }

  private writeCost({ type = 0, code = 0, amount = 0, content = 0 }: Partial<CostRecord>): void {
    this.bytes.writeInt16(this.whole(type, -0x8000, 0x7fff));
    for (const part of [code, amount, content]) this.bytes.writeUint32(this.whole(part, 0, 0xffffffff));
  }

  private writeFormula(id: string): void {
    const inputs = id === '' ? [] : inputsOf(id);
    if (!inputs) throw new Error(`${this.place}: there is no formula ${id}`);
    this.bytes.writeVariable(id, true).writeUint16(inputs.length);
    for (const input of inputs) this.bytes.writeVariable(input, true);
  }

  private whole(value: unknown, least: number, most: number): number {
    const number = value ?? 0;
    if (Number.isInteger(number) && (number as number) >= least && (number as number) <= most) return number as number;
    throw new Error(`${this.place}: ${number} is no whole number from ${least} to ${most}`);
  }
}

/** The texts of one sub-sheet, each once. */
class TextTable {
  private readonly places = new Map<string, number>();

  get joined(): string {
    return [...this.places.keys()].join(TEXT_SPLITFLAG);
  }

  add(text: string): number {
    const known = this.places.get(text);
    if (known !== undefined) return known;
    // biome-ignore lint/suspicious/noControlCharactersInRegex: these separate the parts of the archive
    if (/[\u0001-\u0005]/.test(text)) throw new Error(`a table text may not hold a control character: ${text}`);
    this.places.set(text, this.places.size);
    return this.places.size - 1;
  }
}

function entriesOf(value: unknown): readonly (readonly [string | number, unknown])[] {
  if (Array.isArray(value)) return value;
  return Object.entries((value as object | undefined) ?? {});
}

/** "type_code_amount" or the record itself. */
function costOf(value: unknown): Partial<CostRecord> {
  if (typeof value !== 'string') return value as Partial<CostRecord>;
  const [type, code, amount] = value.split('_').map(Number);
  return { type, code, amount };
}
