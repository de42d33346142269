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
    const run = () => {
      App.timer.once(PATIENCE_MS, question, offerRestart);
      ask().finally(end).then(resolve, reject);
    };
    const end = () => {
      connection.off(SocketConnection.RECONNECTED, question, run);
      App.timer.clear(question, offerRestart);
    };
    connection.on(SocketConnection.RECONNECTED, question, run);
    run();
  });
}

/** A lost line speaks for itself. */
function offerRestart(): void {
  if (NetMgr.ins.connection.connected) App.tips.alert('服务器没有回应，请重新进入游戏', '', reloadGame);
}
