import type { Follower } from '#framework/core/Listener';
import { CorpsModule } from './CorpsModule';
import { CorpsMsg } from './CorpsMsg';

/** For `regView`: a view of the guild goes when the player no longer belongs to it. */
export function closeWithGuild(view: Follower & { closeSelf(): void }): void {
  view.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_EXIT, view.closeSelf);
}
