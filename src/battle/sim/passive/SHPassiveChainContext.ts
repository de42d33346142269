import type { SHUnit } from '../unit/SHUnit';

/** What a passive hands to those that run right after it. */
export class SHPassiveChainContext {
  /** The units that it found. */
  targets: SHUnit[] | null = null;
}
