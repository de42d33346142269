// The tables hold prices and prizes as these.
import '#model/reward/CostSOs';
import '#model/reward/RewardSOs';
import { LOMgr } from '#tables/core/LOMgr';
import { tableArchive } from '../tableArchive';
import { GameWorld } from './GameWorld';
import { loadFeatures } from './loadFeatures';
import { type LineSocket, PlayerLine } from './PlayerLine';

/** A web socket of the server's side, as `ws` gives it. */
export interface ServerSocket extends LineSocket {
  on(event: 'message', listener: (data: Uint8Array) => void): unknown;
  on(event: 'close', listener: () => void): unknown;
  on(event: 'error', listener: (error: Error) => void): unknown;
}

/** The world of this process. Tests ask it for a player, or tell it to cut a line. */
export const world = new GameWorld(await loadFeatures());

const tables = await tableArchive();

/** Lets a client play over this socket, which must deliver each message as one block of bytes. */
export function acceptPlayer(socket: ServerSocket): void {
  // Answers read the config tables; a test may have closed them.
  LOMgr.ins.init(tables);
  const line = new PlayerLine(world, socket);
  socket.on('message', (data) => line.receive(new Uint8Array(data)));
  socket.on('close', () => line.close());
  // A broken line also closes; there is nothing more to do about it.
  socket.on('error', () => {});
}
