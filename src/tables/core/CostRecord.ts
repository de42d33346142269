import type { ByteReader } from './FieldClasses';
import { times } from './times';

/** A price or prize as the tables store it. */
export interface CostRecord {
  /** Number of the reward type. */
  readonly type: number;
  readonly code: number;
  readonly amount: number;
  readonly content: number;
}

/** Stored in place of the type when a column holds no cost. */
export const NO_COST = -10;

export function readCost(reader: ByteReader): CostRecord | undefined {
  const cost = readEntry(reader);
  return cost.type === NO_COST ? undefined : cost;
}

export function readCosts(reader: ByteReader): readonly CostRecord[] | undefined {
  const count = reader.readUint8();
  return count === 0 ? undefined : times(count, () => readEntry(reader));
}

function readEntry(reader: ByteReader): CostRecord {
  const type = reader.readInt16();
  return { type, code: reader.readUint32(), amount: reader.readUint32(), content: reader.readUint32() };
}
