import { App } from '#framework/App';
import { reloadGame } from '#framework/device/reloadGame';
import { NetMgr } from '#net/NetMgr';
import { SocketConnection } from '#net/SocketConnection';

/** The login information of an old player takes its time on a poor line. */
const PATIENCE_MS = 30_000;

/**
 * The answer to a question of the login, asked again when the line was lost before it came: nothing else
 * would ever bring the login on. Only for questions that the server may get twice.
 */
export function askUntilAnswered<T>(ask: () => Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    const { connection } = NetMgr.ins;
    const question = {};
    let takeBack: (() => void) | undefined;
    const offerRestart = () => {
      // A lost line speaks for itself.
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
      // It has answered after all, and the game goes on.
      takeBack?.();
    };
    connection.on(SocketConnection.RECONNECTED, question, run);
    run();
  });
}
