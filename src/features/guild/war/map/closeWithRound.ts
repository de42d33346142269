import type { Follower } from '#framework/core/Listener';
import { closeWithGuild } from '../../closeWithGuild';
import { CorpsMatchModule } from '../CorpsMatchModule';
import { CorpsMatchMsg } from '../CorpsMatchMsg';

/** For `regView`: a view of the map goes when the round is over, or when the player leaves the guild. */
export function closeWithRound(view: Follower & { closeSelf(): void }): void {
  closeWithGuild(view);
  view.regViewFun(CorpsMatchModule.ins, CorpsMatchMsg.CORPS_MATCH_ACTIVITY_UPDATE, () => {
    if (!CorpsMatchModule.ins.calendar.isRound) view.closeSelf();
  });
}
