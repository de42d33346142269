import { NetMgr } from '#net/NetMgr';
import { SocketConnection } from '#net/SocketConnection';

/**
 * The answer to a question of the login, asked again when the line was lost before it came: nothing else
 * would ever bring the login on. Only for questions that the server may get twice.
 */
export function askUntilAnswered<T>(ask: () => Promise<T>): Promise<T> {
  return new Promise((resolve) => {
    const { connection } = NetMgr.ins;
    const question = {};
    const run = () =>
      void ask().then((answer) => {
        connection.off(SocketConnection.RECONNECTED, question, run);
        resolve(answer);
      });
    connection.on(SocketConnection.RECONNECTED, question, run);
    run();
  });
}
