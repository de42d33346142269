import type { Follower } from '#framework/core/Listener';
import { PlayerModule } from './player/PlayerModule';
import { PlayerMsg } from './player/PlayerMsg';

/** Tells a view when the player reaches a new level, as this may open things. It can happen under any open window. */
export function followLevel(view: Follower, onRise: () => void): void {
  view.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_LEVEL_CHANGE, onRise);
}
