import type { SHUnit } from '../../unit/SHUnit';
import { SHSelector } from '../SHSelector';

/** Selects the owner's own side, including the owner. */
export class SHFriendsSelector extends SHSelector {
  override exec(): readonly SHUnit[] {
    return this.owner.getFriends();
  }
}
