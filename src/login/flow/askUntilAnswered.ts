import { App } from '#framework/App';
import { reloadGame } from '#framework/device/reloadGame';
import { NetMgr } from '#net/NetMgr';
import { SocketConnection } from '#net/SocketConnection';

/** How long an answer may take before the player is offered a restart. An old player's login data is large. */
const PATIENCE_MS = 30_000;

/**
 * Asks the server something that the login needs, and asks again if the line was lost before the answer came. Only for
 * questions that the server may get twice.
 */
export function askUntilAnswered<T>(ask: () => Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    const { connection } = NetMgr.ins;
    const question = {};
    let takeBack: (() => void) | undefined;
    const offerRestart = () => {
      // While the line is lost, a notice of its own tells the player.
      if (!connection.connected) return;
      takeBack = App.tips.alert('服务器没有回应，请重新进入游戏', '', reloadGame);
    };
    const run = () => {
      App.timer.once(PATIENCE_MS, question, offerRestart);
      ask().finally(end).then(resolve, reject);
    };
    const end = () => {
      connection.off(SocketConnection.RECONNECTED, question, run);
      App.timer.clear(question, offerRestart);
      // The answer has come after all, so the offer to restart is taken back.
      takeBack?.();
    };
    connection.on(SocketConnection.RECONNECTED, question, run);
    run();
  });
}
