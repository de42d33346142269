import type { Columns } from './Field';
import type { RowOf } from './RowClasses';
import { RowLO } from './RowLO';
import { ValueLO } from './ValueLO';

export {
  Bool,
  Cost,
  Costs,
  dict,
  Float,
  Formula,
  Int,
  Lang,
  list,
  Reward,
  Rewards,
  struct,
  Text,
  UInt8,
  wrapped,
} from './Field';

/** A config table of rows; its name and columns are those of the published data. */
export function table<const Name extends string, C extends Columns>(name: Name, columns: C): RowLO<RowOf<Name, C>, C> {
  return new RowLO<RowOf<Name, C>, C>(name, columns);
}

/** A config table of named constants, each a member of the handle. */
export function constants<C extends Columns>(
  name: string,
  columns: C,
): ValueLO<C> & { readonly [K in keyof C]: C[K]['value'] } {
  return new ValueLO(name, columns) as never;
}
