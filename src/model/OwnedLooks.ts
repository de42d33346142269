import { SingletonM } from '#framework/decorators';

/** Counts the looks at what the player owns. Code during which it stays the same doesn't depend on that. */
@SingletonM
export class OwnedLooks {
  declare static readonly ins: OwnedLooks;
  count = 0;
}
