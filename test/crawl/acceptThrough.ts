import { acceptPlayer, type ServerSocket } from '#sandbox/game/acceptPlayer';

/** Lets a client play. `carry` gets every message to the server, and decides when it is delivered. */
export function acceptThrough(socket: ServerSocket, carry: (message: Uint8Array, deliver: () => void) => void): void {
  acceptPlayer({
    send: (bytes) => socket.send(bytes),
    terminate: () => socket.terminate(),
    on: (event: string, listener: (data: never) => void) =>
      socket.on(event as 'message', (data) => {
        const deliver = () => listener(data as never);
        if (event === 'message') carry(data, deliver);
        else deliver();
      }),
  });
}
