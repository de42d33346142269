import type { ConfigDict } from './ConfigDict';
import type { CostRecord } from './CostRecord';
import type { FieldClass } from './FieldClasses';
import type { FormulaField } from './FormulaField';
import { LOType } from './LOType';

/** The type of one column: `Value` is what a decoded row holds, `Sample` what a sample row may write for it. */
export class Field<Value = unknown, Sample = Value> {
  declare readonly value: Value;
  declare readonly sample: Sample;

  constructor(
    readonly token: string,
    readonly inner?: Field,
    /** The columns of a structure. */
    readonly columns?: Columns,
  ) {}

  /** The type's tokens from the outside in, as the archive's catalogue lists them. */
  get chain(): string[] {
    return this.inner ? [this.token, ...this.inner.chain] : [this.token];
  }

  /** Whether these are the field's tokens; each table asks it for each of its columns. */
  isStoredAs(chain: readonly string[], position = 0): boolean {
    if (chain[position] !== this.token) return false;
    return this.inner ? this.inner.isStoredAs(chain, position + 1) : chain.length === position + 1;
  }
}

export type Columns = Readonly<Record<string, Field>>;

type AbsentKeys<C extends Columns> = { [K in keyof C]: undefined extends C[K]['value'] ? K : never }[keyof C];

/** The record that a list of columns decodes to. Lists, maps, costs and the like are absent when empty. */
export type RecordOf<C extends Columns> = {
  readonly [K in Exclude<keyof C, AbsentKeys<C>>]: C[K]['value'];
} & { readonly [K in AbsentKeys<C>]?: C[K]['value'] };

/** What a sample writes for a list of columns; a column left out is 0, '', false or absent. */
export type SampleOf<C extends Columns> = { readonly [K in keyof C]?: C[K]['sample'] };

/** Whole number of 32 bits with a sign. */
export const Int = new Field<number>(LOType.Int);
/** Whole number from 0 to 255. */
export const UInt8 = new Field<number>(LOType.UInt8);
export const Float = new Field<number>(LOType.Float);
export const Bool = new Field<boolean>(LOType.boolean);
/** Keys, names of pictures, parameters. */
export const Text = new Field<string>(LOType.string);
/** Text that players read. */
export const Lang = new Field<string>(LOType.Lang);

/** At most 255 values. An empty list arrives as absent. */
export function list<V, S>(inner: Field<V, S>): Field<readonly V[] | undefined, readonly S[]> {
  return new Field(LOType.Array, inner);
}

/** At most 255 values by key, in the order of the table. An empty map arrives as absent. */
export function dict<V, S>(
  inner: Field<V, S>,
): Field<ConfigDict<V> | undefined, Readonly<Record<string, S>> | readonly (readonly [string | number, S])[]> {
  return new Field(LOType.Dict, inner);
}

/** A record inside a column. The name is shared by all tables, so it always means the same columns. */
export function struct<C extends Columns>(name: string, columns: C): Field<RecordOf<C>, SampleOf<C>> {
  return new Field(name, undefined, columns);
}

/**
 * A value of a class that reads it from an inner value; absent when that value is 0, '' or false.
 * The class is entered under the same name with `@fieldClass`.
 */
export function wrapped<N extends string, V, S>(name: N, inner: Field<V, S>): Field<FieldClass<N, V> | undefined, S> {
  return new Field(name, inner);
}

type CostSample = string | Partial<CostRecord>;

/** Price or prize; a sample writes "type_code_amount" with the numeric reward type. */
export const Cost = new Field<FieldClass<'CostSO', CostRecord> | undefined, CostSample>('CostSO');
export const Reward = new Field<FieldClass<'RewardSO', CostRecord> | undefined, CostSample>('RewardSO');
/** Several prices or prizes; a sample may join the texts with commas. */
export const Costs = new Field<FieldClass<'CostSOs', readonly CostRecord[]> | undefined, string | CostSample[]>(
  'CostSOs',
);
export const Rewards = new Field<FieldClass<'RewardSOs', readonly CostRecord[]> | undefined, string | CostSample[]>(
  'RewardSOs',
);

/** A formula; a sample writes its id. */
export const Formula = new Field<FormulaField | undefined, string>('FormulaField');
