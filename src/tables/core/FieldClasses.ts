import { readCost, readCosts } from './CostRecord';
import type { Field } from './Field';
import { LOType } from './LOType';

/**
 * The classes of config fields, by the name under which the tables know them. Their owners stand above
 * this folder and add them by declaration merging, beside the decorator:
 *
 *     declare module '#tables/core/FieldClasses' { interface FieldClasses { CostSO: CostSO } }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface FieldClasses {}

export type FieldClass<Name extends string, Plain> = Name extends keyof FieldClasses ? FieldClasses[Name] : Plain;

/** What a field class reads its own layout with. */
export interface ByteReader {
  readUint8(): number;
  readInt16(): number;
  readUint16(): number;
  readInt32(): number;
  readUint32(): number;
  readFloat64(): number;
  readVariable(long?: boolean): string;
}

/** A field class that reads its layout itself. */
export interface ByteParsed {
  byteParser(reader: ByteReader): unknown;
}

/** Made from the value of the next type in the column's chain. */
export type Wrapper = new (inner: never) => object;

const NUMBERS: ReadonlySet<string> = new Set([LOType.Int, LOType.UInt8, LOType.Float]);
const TEXTS: ReadonlySet<string> = new Set([LOType.string, LOType.Lang]);
const plainCosts = { CostSO: readCost, RewardSO: readCost, CostSOs: readCosts, RewardSOs: readCosts };
const classes = new Map<string, ByteParsed | Wrapper>();

/** Enters a class for the columns of that type name. Rows decoded before keep their plain values. */
export function fieldClass(name: string) {
  return (cls: ByteParsed | Wrapper): void => {
    const known = classes.get(name);
    if (known && known !== cls) throw new Error(`fieldClass: two classes for the column type ${name}`);
    classes.set(name, cls);
  };
}

export function byteParserOf(name: string): ((reader: ByteReader) => unknown) | undefined {
  const cls = classes.get(name);
  if (cls && 'byteParser' in cls) return (reader) => cls.byteParser(reader);
  return Object.hasOwn(plainCosts, name) ? plainCosts[name as keyof typeof plainCosts] : undefined;
}

/**
 * A value as its column is declared. A table may hold a text or a flag where the code reads a number, one thing where
 * it reads several, or the other way round.
 */
export function asDeclared(value: unknown, { token, inner }: Field): unknown {
  if (Object.hasOwn(plainCosts, token)) return asCosts(value, token);
  if (token === LOType.Array && inner) return itemsOf(value)?.map((item) => asDeclared(item, inner));
  const one = Array.isArray(value) && !inner ? value[0] : value;
  if (typeof one === 'boolean') return NUMBERS.has(token) ? Number(one) : one;
  if (typeof one === 'number' && token === LOType.boolean) return one !== 0;
  // Where a column of numbers names nothing, there is a 0.
  if (typeof one === 'number') return TEXTS.has(token) ? `${one || ''}` : one;
  // A number may have become a word in the table: then it stays one.
  if (typeof one === 'string') return NUMBERS.has(token) && !Number.isNaN(Number(one)) ? Number(one) : one;
  return one;
}

function asCosts(value: unknown, token: string): unknown {
  if (typeof value !== 'object') return value;
  const items = itemsOf(value);
  const wanted = token.endsWith('s') ? items : items?.[0];
  const Class = classes.get(token) as Wrapper | undefined;
  return Class && wanted ? new Class(wanted as never) : wanted;
}

function itemsOf(value: unknown): unknown[] | undefined {
  if (Array.isArray(value)) return value;
  if (typeof value === 'object' && value && 'list' in value) return value.list as unknown[];
  return value ? [value] : undefined;
}

export function wrapperOf(name: string): Wrapper | undefined {
  const cls = classes.get(name);
  return cls && !('byteParser' in cls) ? cls : undefined;
}
