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

  /** Hand it to the driver's login, so that the world's answers are not counted. */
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

  /** Call it after each launch: the world's work on pictures and skeletons is then not counted. */
  leaveOutFiles(): void {
    // The downloader would spread its requests by the host's clock, and the client's time would run while it waits.
    AssetManager.downloader.maxRequestsPerFrame = Infinity;
    const { fetch } = HttpRequest;
    HttpRequest.fetch = async (address, init) => {
      // The file is made in a turn of its own, in which the client has no part.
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

/** Reads a response to its end: Node's streams are script, whose time would count; a browser's are not. */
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
