import type { Id } from '#framework/requests/Commands';
import { hasId } from '#framework/tally';
import { ClaimState, claimStateOf } from './ClaimState';

interface ThresholdSource<Row> {
  rows(): readonly Row[];
  needOf(row: Row): number;
  value(): number | undefined;
  /** The ids of the claimed rows, as the server keeps them. */
  drawn(): readonly Id[] | undefined;
}

/**
 * Rewards that wait at rising values of one number. It keeps nothing and asks its source whenever it is asked. A reply
 * marks the rows that were sent and not those that are due by then: keep `dueIds` with the request.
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

  /** Of all rows at once. Where there are many, that is much faster than one by one. */
  get states(): ReadonlyMap<Row, ClaimState> {
    const { value } = this;
    const drawn = new Set(this.source.drawn()?.map(String));
    return new Map(
      this.rows.map((row) => [row, claimStateOf(value >= this.source.needOf(row), drawn.has(`${row.id}`))]),
    );
  }

  /** What one tap claims. The red point is lit while there is any. */
  get due(): Row[] {
    return [...this.states].flatMap(([row, state]) => (state === ClaimState.CLAIMABLE ? row : []));
  }

  get dueIds(): Row['id'][] {
    return this.due.map(({ id }) => id);
  }
}
