import type { Follower, Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';

/** The events after which a function may have opened or closed, so that the menus need know no feature. */
@SingletonM
export class MenuEvents {
  declare static readonly ins: MenuEvents;

  private readonly events = new Map<Listener, Set<string>>();

  reg(model: Listener, ...types: string[]): void {
    this.events.set(model, new Set([...(this.events.get(model) ?? []), ...types]));
  }

  /** For a view's `regView`: calls the view's method after each of the events, until the view is hidden. */
  watch(view: Follower, refresh: () => void): void {
    for (const [model, types] of this.events) view.regViewFun(model, [...types], refresh);
  }
}
