import type { SHUnit } from '../../unit/SHUnit';
import { SHSelector } from '../SHSelector';

/** The owner's own side, itself included. */
export class SHFriendsSelector extends SHSelector {
  override exec(): readonly SHUnit[] {
    return this.owner.getFriends();
  }
}
