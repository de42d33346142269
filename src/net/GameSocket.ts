import { Byte, type Endian } from '#framework/core/Byte';
import { EventDispatcher } from '#framework/core/EventDispatcher';

/** What the client needs of the host's web socket. */
export interface HostSocket {
  binaryType: string;
  onopen: ((event: never) => void) | null;
  onmessage: ((event: { data: unknown }) => void) | null;
  onclose: ((event: never) => void) | null;
  onerror: ((event: never) => void) | null;
  send(data: Uint8Array<ArrayBuffer>): void;
  close(): void;
}

export function openWebSocket(address: string, protocols: string[]): HostSocket {
  return new WebSocket(address, protocols) as unknown as HostSocket;
}

/** One web socket after another, seen as byte buffers and events. */
export class GameSocket extends EventDispatcher {
  static readonly OPEN = 'open';
  static readonly MESSAGE = 'message';
  static readonly CLOSE = 'close';
  static readonly ERROR = 'error';
  static readonly BIG_ENDIAN = Byte.BIG_ENDIAN;
  static readonly LITTLE_ENDIAN = Byte.LITTLE_ENDIAN;
  /** Replaced by hosts and tests that have a line of another kind. */
  static open = openWebSocket;

  connected = false;
  /** Collects what `flush` sends. */
  output = new Byte();
  /** Collects what arrives, unless `disableInput` is set. */
  input = new Byte();
  disableInput = false;
  protocols: string[] = [];
  private socket: HostSocket | null = null;
  private byteOrder: Endian = Byte.BIG_ENDIAN;

  constructor(host?: string, port = 0) {
    super();
    this.endian = Byte.BIG_ENDIAN;
    if (host && port > 0 && port < 65535) this.connect(host, port);
  }

  get endian(): Endian {
    return this.byteOrder;
  }

  set endian(value: Endian) {
    this.byteOrder = this.input.endian = this.output.endian = value;
  }

  /** A `port` of 0 stands for the protocol's usual port. */
  connect(host: string, port: number, isSecure = false): void {
    this.connectByUrl(`${isSecure ? 'wss' : 'ws'}://${host}${port ? `:${port}` : ''}`);
  }

  /** Closes a line that is still open. An address that can't be opened ends in `ERROR`, as a dead server does. */
  connectByUrl(address: string): void {
    this.cleanSocket();
    this.input = new Byte();
    this.output = new Byte();
    this.endian = this.byteOrder;
    try {
      this.socket = GameSocket.open(address, this.protocols);
    } catch (error) {
      this.event(GameSocket.ERROR, error);
      return;
    }
    this.socket.binaryType = 'arraybuffer';
    this.socket.onopen = (event) => {
      this.connected = true;
      this.event(GameSocket.OPEN, event);
    };
    this.socket.onmessage = ({ data }) => this.receive(data);
    this.socket.onclose = (event) => {
      this.connected = false;
      this.event(GameSocket.CLOSE, event);
    };
    this.socket.onerror = (event) => this.event(GameSocket.ERROR, event);
  }

  /** Sends the collected bytes as one message. */
  flush(): void {
    if (this.output.length > 0) this.send(new Uint8Array(this.output.buffer));
    this.output.clear();
  }

  send(data: Uint8Array<ArrayBuffer>): void {
    this.socket?.send(data);
  }

  close(): void {
    try {
      this.socket?.close();
    } catch {
      // The socket was never open, or is closed already.
    }
  }

  /** Closes the line and ignores everything that still arrives on it. */
  cleanSocket(): void {
    this.connected = false;
    if (!this.socket) return;
    this.socket.onopen = this.socket.onmessage = this.socket.onclose = this.socket.onerror = null;
    this.close();
    this.socket = null;
  }

  private receive(data: unknown): void {
    // The game speaks in bytes; a text is not from its server.
    if (!(data instanceof ArrayBuffer)) return;
    if (!this.disableInput) {
      const { pos } = this.input;
      this.input.pos = this.input.length;
      this.input.writeArrayBuffer(data);
      this.input.pos = pos;
    }
    this.event(GameSocket.MESSAGE, data);
  }
}
