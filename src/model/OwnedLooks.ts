import { SingletonM } from '#framework/decorators';

/** Counts how often code reads what the player owns. Code that leaves the count unchanged doesn't depend on it. */
@SingletonM
export class OwnedLooks {
  declare static readonly ins: OwnedLooks;
  count = 0;
}
