import { hostConsole } from '#framework/core/hostConsole';
import {
  BIGSHEET_SPLITFLAG,
  BigSmallSHEET_SPLITFLAG,
  BODY_SPLITFLAG,
  ENTRY,
  type FieldBody,
  parseFields,
  type SheetBody,
  SMALLSHEET_SPLITFLAG,
  type SubSheetBody,
} from './archiveFormat';
import { BaseLO, type TableSource } from './BaseLO';
import type { Field } from './Field';
import { asDeclared } from './FieldClasses';
import { LOIndexList } from './LOIndexList';
import { LOParser } from './LOParser';
import { LOType, type SheetKind } from './LOType';
import { RowLO } from './RowLO';
import { ValueLO } from './ValueLO';
import { ZipArchive } from './ZipArchive';
import './FormulaField';
import '../formulas/index';

type Constants = Readonly<Record<string, unknown>>;

/** Opens the table archive and decodes each table when somebody first asks for it. */
export class LOMgr implements TableSource {
  /** Version text of the opened tables. */
  static VERSION = '';
  private static instance: LOMgr | undefined;

  readonly sheetBodys = new Map<string, SheetBody>();
  readonly dtsBodyMap = new Map<string, readonly FieldBody[]>();
  /** The decoded tables, by their place in the catalogue. */
  private readonly tableArray: (LOIndexList | Constants | undefined)[] = [];
  private readonly decoder = new LOParser(this.dtsBodyMap);
  private archive: ZipArchive | undefined;

  static get ins(): LOMgr {
    LOMgr.instance ??= new LOMgr();
    return LOMgr.instance;
  }

  /** Forgets the opened archive; every handle is empty again. */
  static reset(): void {
    LOMgr.instance = undefined;
    LOMgr.VERSION = '';
    BaseLO.source = undefined;
    for (const handle of BaseLO.handles.values()) handle.forget();
  }

  get isInit(): boolean {
    return this.archive !== undefined;
  }

  /** False when the archive cannot be read: every table stays empty and another archive may be tried. */
  init(archiveBytes: Uint8Array): boolean {
    if (this.archive) return true;
    try {
      const archive = new ZipArchive(archiveBytes);
      this.readCatalogue(archive);
      this.archive = archive;
    } catch (error) {
      this.sheetBodys.clear();
      this.dtsBodyMap.clear();
      hostConsole.error(`LOMgr: the table archive (${archiveBytes.byteLength} bytes) is unreadable: ${error}`);
      return false;
    }
    BaseLO.source = this;
    for (const [name, sheet] of this.sheetBodys) this.publish(name, sheet);
    return true;
  }

  /** The decoded table of a handle, nothing when the archive lacks it. */
  parser(handle: BaseLO): LOIndexList | Constants | undefined {
    const sheet = this.sheetBodys.get(handle.sheetName);
    if (!sheet) return undefined;
    this.tableArray[sheet.index] ??= this.decode(handle.sheetName, sheet);
    return this.tableArray[sheet.index];
  }

  /** The rows of a handle, nothing for a table of constants. */
  getAll(handle: BaseLO): readonly object[] | undefined {
    const decoded = this.parser(handle);
    return decoded instanceof LOIndexList ? decoded.list : undefined;
  }

  rowsOf(name: string): LOIndexList {
    const decoded = this.parser(BaseLO.handles.get(name) as BaseLO);
    return decoded instanceof LOIndexList ? decoded : new LOIndexList([]);
  }

  constantsOf(name: string): Constants {
    const decoded = this.parser(BaseLO.handles.get(name) as BaseLO);
    return decoded === undefined || decoded instanceof LOIndexList ? {} : decoded;
  }

  private readCatalogue(archive: ZipArchive): void {
    const text = new TextDecoder();
    LOMgr.VERSION = text.decode(archive.read(ENTRY.version));
    for (const entry of text.decode(archive.read(ENTRY.structures)).split(';')) {
      const colon = entry.indexOf(':');
      if (colon > 0) this.dtsBodyMap.set(entry.slice(0, colon), parseFields(entry.slice(colon + 1)));
    }
    const catalogue = text.decode(archive.read(ENTRY.catalogue));
    if (catalogue === '') return;
    for (const [index, sheet] of catalogue.split(BIGSHEET_SPLITFLAG).entries()) {
      const [name = '', subSheets = ''] = sheet.split(BigSmallSHEET_SPLITFLAG);
      this.sheetBodys.set(name, { index, subSheets: subSheets.split(SMALLSHEET_SPLITFLAG).map(parseSubSheet) });
    }
  }

  /** Makes the table a global, as the developer tools expect; a table that no code declares gets a handle. */
  private publish(name: string, sheet: SheetBody): void {
    // The names come from the content server: they must not take the place of anything else.
    if (!name.endsWith('LO')) return;
    const isConstant = sheet.subSheets[0]?.kind === LOType.TYPECV;
    let handle = BaseLO.handles.get(name);
    handle ??= isConstant ? new ValueLO(name, {}) : new RowLO(name, {});
    handle.forget();
    if (isConstant !== handle instanceof ValueLO) {
      hostConsole.error(`LOMgr: ${name} arrived as a table of ${isConstant ? 'constants' : 'rows'}; it stays empty`);
    } else if (handle instanceof ValueLO) {
      for (const { fields } of sheet.subSheets) {
        // A constant that is called like a member of the handle itself is left to `get`.
        for (const { name: constant } of fields) if (!(constant in handle)) handle.initCV(constant);
      }
    }
    (globalThis as unknown as Record<string, unknown>)[name] = handle;
  }

  private decode(name: string, sheet: SheetBody): LOIndexList | Constants {
    const misfits = this.compareColumns(name, sheet);
    const isConstant = sheet.subSheets[0]?.kind === LOType.TYPECV;
    const rows: object[] = [];
    const constants = { type: LOType.CV };
    for (const subSheet of sheet.subSheets) {
      const part = this.decodeSubSheet(name, subSheet);
      if (isConstant) Object.assign(constants, part);
      else if (Array.isArray(part)) for (const row of part) rows.push(row);
    }
    const records = (isConstant ? [constants] : rows) as Record<string, unknown>[];
    for (const [column, declared] of misfits) {
      for (const record of records) if (column in record) record[column] = asDeclared(record[column], declared);
    }
    return isConstant ? constants : new LOIndexList(rows);
  }

  /** Says which columns the code declares and the published table lacks, or has as another type. */
  private compareColumns(name: string, { subSheets }: SheetBody): [string, Field][] {
    const arrived = subSheets.flatMap(({ fields }) => fields);
    const lost = Object.entries(BaseLO.handles.get(name)?.columns ?? {}).filter(
      ([column, declared]) => !arrived.some((field) => field.name === column && declared.isStoredAs(field.chain)),
    );
    const names = lost.map(([column]) => column).join(', ');
    if (names) hostConsole.warn(`LOMgr: ${name} arrived without ${names} as the code knows them`);
    return lost;
  }

  private decodeSubSheet(name: string, subSheet: SubSheetBody): object[] | object | undefined {
    try {
      return this.decoder.serializeData(name, subSheet, this.archive?.read(subSheet.entry) as Uint8Array);
    } catch (error) {
      hostConsole.error(`LOMgr: ${subSheet.entry} of ${name} is unreadable and stays empty: ${error}`);
      return undefined;
    }
  }
}

function parseSubSheet(text: string): SubSheetBody {
  const [entry = '', kind = '', strings = '', languageTexts = '', fields = ''] = text.split(BODY_SPLITFLAG);
  return { entry, kind: kind as SheetKind, strings, languageTexts, fields: parseFields(fields) };
}
