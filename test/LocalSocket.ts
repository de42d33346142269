import type { HostSocket } from '#net/GameSocket';
import type { ServerSocket } from '#sandbox/game/acceptPlayer';

type ServerListener = (data?: never) => void;

/**
 * A web socket without a network: its other end is handed to `accept` in the same process. Everything
 * travels in microtasks, so an awaited tick is enough for a reply.
 */
export class LocalSocket implements HostSocket {
  binaryType = 'blob';
  onopen: HostSocket['onopen'] = null;
  onmessage: HostSocket['onmessage'] = null;
  onclose: HostSocket['onclose'] = null;
  onerror: HostSocket['onerror'] = null;
  private readonly serverListeners = new Map<string, ServerListener>();
  private isOpen = false;
  private hasEnded = false;

  /** Without `accept` nobody answers at the address. `carry` delivers what the server sends, when it likes. */
  constructor(
    accept: ((socket: ServerSocket) => void) | null,
    private readonly carry = (deliver: () => void) => queueMicrotask(deliver),
  ) {
    queueMicrotask(() => {
      if (this.hasEnded) return;
      if (!accept) {
        this.onerror?.(undefined as never);
        this.end();
        return;
      }
      this.isOpen = true;
      accept(this.serverSide());
      this.onopen?.(undefined as never);
    });
  }

  send(data: Uint8Array<ArrayBuffer>): void {
    const copy = data.slice();
    queueMicrotask(() => this.isOpen && this.serverListeners.get('message')?.(copy as never));
  }

  close(): void {
    this.end();
  }

  private serverSide(): ServerSocket {
    return {
      send: (bytes) => {
        const data = bytes.slice().buffer;
        this.carry(() => this.isOpen && this.onmessage?.({ data }));
      },
      terminate: () => this.end(),
      on: (event: string, listener: ServerListener) => this.serverListeners.set(event, listener),
    } as ServerSocket;
  }

  private end(): void {
    if (this.hasEnded) return;
    const wasOpen = this.isOpen;
    this.hasEnded = true;
    this.isOpen = false;
    queueMicrotask(() => {
      if (wasOpen) this.serverListeners.get('close')?.();
      this.onclose?.(undefined as never);
    });
  }
}
