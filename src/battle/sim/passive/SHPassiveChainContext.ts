import type { SHUnit } from '../unit/SHUnit';

/** Data from a passive for those that run right after it. */
export class SHPassiveChainContext {
  /** The units found by the passive. */
  targets: SHUnit[] | null = null;
}
