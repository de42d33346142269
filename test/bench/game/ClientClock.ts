import { setImmediate } from 'node:timers/promises';
import { AssetManager } from '#engine/assets/AssetManager';
import { HttpRequest } from '#engine/host/HttpRequest';
import { acceptPlayer, type ServerSocket } from '#sandbox/game/acceptPlayer';
import { threadMs } from '../threadMs';

/** The processor time of the client alone: it stands still while the local world, on the same thread, answers. */
export class ClientClock {
  private worldMs = 0;
  private stoppedAt = 0;
  private stops = 0;

  get now(): number {
    return (this.stops ? this.stoppedAt : threadMs()) - this.worldMs;
  }

  /** For the driver's login. */
  readonly accept = (socket: ServerSocket): void =>
    acceptPlayer({
      send: (bytes) => socket.send(bytes),
      terminate: () => socket.terminate(),
      on: (event: 'message' | 'close' | 'error', listener: (data: never) => void) =>
        socket.on(event as 'message', (data) => {
          this.stop();
          listener(data as never);
          this.start();
        }),
    });

  /** After each launch: the world makes its pictures and skeletons when they are asked for. */
  leaveOutFiles(): void {
    // It would wait by the host's clock, and whoever waits for it would burn time.
    AssetManager.downloader.maxRequestsPerFrame = Infinity;
    const { fetch } = HttpRequest;
    HttpRequest.fetch = async (address, init) => {
      // In a turn of its own, which the client has no part in.
      await setImmediate();
      this.stop();
      try {
        return await readAhead(await fetch(address, init));
      } finally {
        this.start();
      }
    };
  }

  private stop(): void {
    if (this.stops++ === 0) this.stoppedAt = threadMs();
  }

  private start(): void {
    if (--this.stops === 0) this.worldMs += threadMs() - this.stoppedAt;
  }
}

/** Node's streams are script; a browser's are not. */
async function readAhead(response: Response): Promise<Response> {
  const bytes = await response.arrayBuffer();
  const text = new TextDecoder().decode(bytes);
  return Object.assign(response, {
    arrayBuffer: async () => bytes,
    text: async () => text,
    json: async () => JSON.parse(text),
  });
}

export const clientClock = new ClientClock();
