import { App } from '#framework/App';
import { type CostRecord, readCost } from '#tables/core/CostRecord';
import type { ByteReader } from '#tables/core/FieldClasses';
import { RewardTypeCode } from '#tables/core/RewardTypeCode';
import type { BaseRewardParser } from './BaseRewardParser';
import { RewardModel } from './RewardModel';
import type { RewardRecord } from './RewardRecord';

/** "type_code_amount" with the type's number, a record, or nothing. */
export type SOSource = string | (Omit<RewardRecord, 'type'> & { type: unknown; content?: unknown }) | null | undefined;

/** A price or prize of a config table, or one that a feature makes from text. */
export abstract class BaseSO implements RewardRecord {
  type!: string;
  code!: number;
  amount!: number;
  /** Extra data of some types. The text form has none. */
  content: unknown;
  _parser: BaseRewardParser | undefined;

  constructor(source?: SOSource) {
    if (!source) return;
    if (typeof source === 'string') {
      const numbers = source.split('_').map((part) => Number.parseInt(part, 10));
      const [type = Number.NaN, code = Number.NaN, amount = Number.NaN] = numbers;
      this.parserData(type, code, amount);
      return;
    }
    this.type = String(source.type);
    this.code = source.code;
    this.amount = source.amount;
    if (source.content !== undefined) this.content = source.content;
  }

  protected abstract makeParser(): BaseRewardParser | undefined;

  /** The parser of the thing, kept until `reset`. Undefined if the type has none. */
  get parser(): BaseRewardParser | undefined {
    this._parser ??= this.type ? this.makeParser() : undefined;
    return this._parser;
  }

  parserData(typeCode: number, code: number, amount: number, content?: unknown): void {
    this.type = RewardTypeCode[typeCode] ?? '';
    this.code = code;
    this.amount = amount;
    this.content = content;
  }

  /** Whether the player owns `times` the amount. With `showTip`, the player is offered help if not. */
  isEnough(showTip = false, times = 1): boolean {
    const { parser } = this;
    if (!parser || parser.checkCost(times)) return true;
    if (showTip) parser.notEnoughHandler();
    return false;
  }

  /** Changes what the object stands for, in a view that shows one changing price. */
  reset(type: string, code: number, amount: number, content?: unknown): void {
    if (this._parser) App.pool.recover(this._parser);
    this._parser = undefined;
    this.type = type;
    this.code = code;
    this.amount = amount;
    this.content = content;
  }

  disposeObj(): void {
    this._parser = undefined;
    this.type = undefined as unknown as string;
    this.code = -1;
    this.amount = 0;
    this.content = undefined;
  }
}

/** Reads a price or reward from the binary form of the tables. Undefined when the column is empty. */
export function readSO<T extends BaseSO>(reader: ByteReader, make: () => T): T | undefined {
  const record = readCost(reader);
  return record && fromRecord(record, make);
}

export function fromRecord<T extends BaseSO>(record: CostRecord, make: () => T): T {
  const so = make();
  so.parserData(record.type, record.code, record.amount, record.content);
  return so;
}

export function clientParser(record: RewardRecord, asCost: boolean): BaseRewardParser | undefined {
  return RewardModel.ins.getClientParser(record, asCost);
}
