import { App } from '#framework/App';
import { reloadGame } from '#framework/device/reloadGame';

const AGAIN_MS = 3000;

/**
 * The game can't go on: the player hears why, and may only start afresh. It is said until they do, because a
 * question of the game that opens at the same moment takes the place of a notice.
 */
export function endSession(reason: string, title = ''): void {
  const tell = () => void App.tips.alert(reason, title, reloadGame);
  App.timer.clearAll(endSession);
  App.timer.loop(AGAIN_MS, endSession, tell);
  tell();
}
