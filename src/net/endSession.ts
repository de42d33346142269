import { App } from '#framework/App';
import { reloadGame } from '#framework/device/reloadGame';

const AGAIN_MS = 3000;

/**
 * Tells the player why the game can't go on, and offers only a restart. The notice is repeated until they take it,
 * because another question that opens at the same moment would replace it.
 */
export function endSession(reason: string, title = ''): void {
  const tell = () => void App.tips.alert(reason, title, reloadGame);
  App.timer.clearAll(endSession);
  App.timer.loop(AGAIN_MS, endSession, tell);
  tell();
}
