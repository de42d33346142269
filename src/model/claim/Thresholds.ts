import type { Id } from '#framework/requests/Commands';
import { hasId } from '#framework/tally';
import { ClaimState, claimStateOf } from './ClaimState';

interface ThresholdSource<Row> {
  rows(): readonly Row[];
  needOf(row: Row): number;
  value(): number | undefined;
  /** The ids of the claimed rows, as the server has them. */
  drawn(): readonly Id[] | undefined;
}

/**
 * Rewards for reaching the thresholds of one number. Nothing is kept here: all values are read from the source. Keep
 * `dueIds` with a request, as by its reply more rows may be due than it has claimed.
 */
export class Thresholds<Row extends { readonly id: Id }> {
  constructor(private readonly source: ThresholdSource<Row>) {}

  get rows(): readonly Row[] {
    return this.source.rows();
  }

  get value(): number {
    return this.source.value() ?? 0;
  }

  stateOf(row: Row): ClaimState {
    const { needOf, drawn } = this.source;
    return claimStateOf(this.value >= needOf(row), hasId(drawn(), row.id));
  }

  /** The states of all rows. With many rows this is much faster than asking for each. */
  get states(): ReadonlyMap<Row, ClaimState> {
    const { value } = this;
    const drawn = new Set(this.source.drawn()?.map(String));
    return new Map(
      this.rows.map((row) => [row, claimStateOf(value >= this.source.needOf(row), drawn.has(`${row.id}`))]),
    );
  }

  /** The rows that one tap claims. The red point is lit while there are any. */
  get due(): Row[] {
    return [...this.states].flatMap(([row, state]) => (state === ClaimState.CLAIMABLE ? row : []));
  }

  get dueIds(): Row['id'][] {
    return this.due.map(({ id }) => id);
  }
}
