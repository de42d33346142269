import { Byte } from '#framework/core/Byte';
import { hostConsole } from '#framework/core/hostConsole';
import { type FieldBody, type SubSheetBody, TEXT_SPLITFLAG } from './archiveFormat';
import { ConfigDict } from './ConfigDict';
import { byteParserOf, wrapperOf } from './FieldClasses';
import { LOType } from './LOType';
import { rowClassOf } from './RowClasses';
import { times } from './times';

type Read = () => unknown;
type Fields = Record<string, unknown>;

/** Turns the stored bytes of a sub-sheet into rows or constants. */
export class LOParser {
  private readonly reader = new Byte();
  private strings: readonly string[] = [];
  private languageTexts: readonly string[] = [];

  constructor(private readonly structures: ReadonlyMap<string, readonly FieldBody[]>) {}

  /** Rows of a row table, the record of a constant table. */
  serializeData(tableName: string, sheet: SubSheetBody | undefined, bytes: Uint8Array): object[] | Fields | undefined {
    if (!sheet) {
      hostConsole.error('找不到数值表结构！！！');
      return [];
    }
    this.reader.reset(bytes);
    this.strings = sheet.strings.split(TEXT_SPLITFLAG);
    this.languageTexts = sheet.languageTexts.split(TEXT_SPLITFLAG);
    if (sheet.kind === LOType.TYPECV) return { modcltsname: tableName, ...this.readRecord(sheet.fields) };
    if (sheet.kind === LOType.TYPENORMAL) return this.readRows(tableName, sheet.fields);
    hostConsole.error(`读表解析错误类型：${sheet.kind}`);
    return undefined;
  }

  /** The values stand column by column. */
  private readRows(tableName: string, fields: readonly FieldBody[]): object[] {
    const RowClass = rowClassOf(tableName) ?? Object;
    const rows = times(this.reader.readUint16(), () => {
      const row = new RowClass() as Fields;
      row['modcltsname'] = tableName;
      return row;
    });
    for (const field of fields) {
      const { name } = field;
      const read = this.readerOf(field);
      for (const row of rows) row[name] = read();
    }
    return rows;
  }

  private readRecord(fields: readonly FieldBody[]): Fields {
    return Object.fromEntries(fields.map((field) => [field.name, this.readerOf(field)()]));
  }

  /** Resolves the tokens of a column once, so that its rows only read. */
  private readerOf(field: FieldBody, position = 0): Read {
    const { reader } = this;
    const token = field.chain[position];
    switch (token) {
      case LOType.Int:
        return () => reader.readInt32();
      case LOType.UInt8:
        return () => reader.readUint8();
      case LOType.Float:
        return () => reader.readFloat64();
      case LOType.string:
        return () => this.strings[reader.readUint32()] ?? '';
      case LOType.Lang:
        return () => this.languageTexts[reader.readUint32()] ?? '';
      case LOType.boolean:
        return () => reader.readByte() === 1;
      case undefined:
        hostConsole.warn(`解析出现意外:${JSON.stringify(field)}`);
        return () => undefined;
    }
    const structure = this.structures.get(token);
    if (structure) return this.structureReader(structure);
    const parseBytes = byteParserOf(token);
    if (parseBytes) return () => parseBytes(reader);
    const inner = this.readerOf(field, position + 1);
    if (token === LOType.Dict) return () => this.readDict(inner);
    if (token === LOType.Array) return () => this.readArray(inner);
    return this.wrapperReader(token, inner);
  }

  private structureReader(structure: readonly FieldBody[]): Read {
    const members = structure.map((member) => ({ name: member.name, read: this.readerOf(member) }));
    return () => {
      const record: Fields = {};
      for (const { name, read } of members) record[name] = read();
      return record;
    };
  }

  private readDict(readValue: Read): ConfigDict | undefined {
    const count = this.reader.readUint8();
    if (count === 0) return undefined;
    const dict = new ConfigDict();
    for (let i = 0; i < count; i++) {
      const key = this.reader.readVariable();
      dict.addPush(key, readValue());
    }
    return dict;
  }

  private readArray(readValue: Read): unknown[] | undefined {
    const count = this.reader.readUint8();
    return count === 0 ? undefined : times(count, readValue);
  }

  /** A type whose class nobody has entered gives the plain inner value. */
  private wrapperReader(token: string, readInner: Read): Read {
    const Wrapper = wrapperOf(token);
    return () => {
      const inner = readInner();
      if (!inner) return undefined;
      return Wrapper ? new Wrapper(inner as never) : inner;
    };
  }
}
