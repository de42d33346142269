import type { SHUnit } from '../../unit/SHUnit';
import { SHSelector } from '../SHSelector';

/** The caster itself. */
export class SHSelfSelector extends SHSelector {
  override exec(): readonly SHUnit[] {
    return [this.owner];
  }
}
