import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { Listener } from '#framework/core/Listener';
import { AppInfo } from '#framework/device/AppInfo';
import { FrameReader, type FrameReceiver } from './codec/FrameReader';
import { FrameFlag, type FrameHead } from './codec/frames';
import { RequestFrame } from './codec/RequestFrame';
import { Transfer } from './codec/Transfer';
import { ZlibAnalyzer } from './codec/ZlibAnalyzer';
import { endSession } from './endSession';
import { GameSocket } from './GameSocket';

/** Gets every reply and push, in the order of their arrival. */
export type ReceiveHandler = (
  module: number,
  command: number,
  requestId: number,
  value: unknown,
  text: string | null,
) => void;

const MOST_ATTEMPTS = 8;
const AFTER_LOSS_MS = 200;
/** Each attempt waits this much longer than the one before. */
const ATTEMPT_STEP_MS = 300;
/** After this time a connection attempt counts as failed: a dead address may not answer for minutes. */
const CONNECT_MS = 10_000;
/** A line on which nothing is answered for this long is made again. The game asks the server every 15 seconds. */
const ANSWER_MS = 60_000;
const WARNING_STYLE = 'background: #fda; color: #F00;font-size:12px';

/**
 * The line to the game server. When it breaks it is made again, with growing pauses; after too many
 * failures the player is asked to start afresh.
 */
export class SocketConnection extends Listener implements FrameReceiver {
  /** Event: a new line is being made, in place of the one before if there was one. */
  static readonly CONNECTING = 'connecting';
  static readonly CONNECTED = 'connected';
  static readonly RECONNECTED = 'reconnected';
  static readonly CLOSE = 'close';
  static readonly ERROR = 'error';
  /** The one codec of the client; battles read their reports with it. */
  static transfer = new Transfer();

  serverIp = '';
  serverPort = 0;
  isSecure = false;
  /** The spelling is shared with other code. True until the first line of this run has opened. */
  isFirestConnect = true;
  receiveHandler: ReceiveHandler | null = null;
  /** Attempts since the line was last open. */
  _sockNum = 0;
  /** An attempt is planned and has not begun. */
  _waitConnect = false;
  /** Local time at which the server was last heard. */
  private heardAt = 0;
  /** When the first request since then was sent, by the steady clock; 0 when none was. */
  private askedAt = 0;
  private socket: GameSocket | null = null;
  private reader: FrameReader | null = null;

  get connected(): boolean {
    return this.socket?.connected ?? false;
  }

  /** Time since the server was last heard. */
  get silenceMs(): number {
    return hostSources.now() - this.heardAt;
  }

  connect(host: string, port = 0, isSecure = false): void {
    this.reader = new FrameReader(SocketConnection.transfer, this);
    this.serverIp = host;
    this.serverPort = port;
    this.isSecure = isSecure;
    this.cancelAttempt();
    this.event(SocketConnection.CONNECTING);
    App.log.net(`${dateText()}  CONNECTING [${this.address}] ...`);
    this.socket ??= this.createSocket();
    this.timer.once(CONNECT_MS, this, this.giveUp);
    this.socket.connect(host, port, isSecure);
  }

  /** Returns false when there is no line: then nothing was sent, and no answer will come. */
  send(module: number, command: number, args: unknown, requestId: number, isJson = false): boolean {
    const { socket } = this;
    if (!socket?.connected) return false;
    const now = hostSources.steady();
    // A device that changes its network may leave a line that looks open with nobody at its other end.
    if (this.askedAt && now - this.askedAt > ANSWER_MS) {
      this.giveUp();
      return false;
    }
    this.askedAt ||= now;
    const head: FrameHead = { module, command, requestId, flags: isJson ? FrameFlag.COMPRESSED : 0 };
    RequestFrame.write(socket.output, head, isJson ? ZlibAnalyzer.compressData(JSON.stringify(args)) : payloadOf(args));
    socket.flush();
    return true;
  }

  /** Plans the next attempt. Nothing happens after `clear`, or while one is planned already. */
  reconnect(): void {
    if (!this.socket || this._waitConnect) return;
    this.timer.clear(this, this.reconnect);
    this._sockNum++;
    if (this._sockNum > MOST_ATTEMPTS) {
      App.tips.netClose();
      endSession('多次尝试重连失败，请重新登录游戏', '网络错误');
      return;
    }
    this._waitConnect = true;
    App.tips.netOpen();
    this.timer.once(ATTEMPT_STEP_MS * this._sockNum, this, this.attempt);
  }

  /** Ends the line for good. */
  clear(): void {
    this.cancelAttempt();
    this._sockNum = 0;
    App.tips.netClose();
    App.appInfo?.off(AppInfo.OnNetworkStatusChange, this, this.onNetworkStatus);
    this.socket?.offAll();
    this.socket?.cleanSocket();
    this.socket = null;
  }

  onFrame({ module, command, requestId }: FrameHead, value: unknown, text: string | null): void {
    this.noteHeard();
    this.receiveHandler?.(module, command, requestId, value, text);
  }

  onRejected({ module, command }: FrameHead, reason: string): void {
    this.noteHeard();
    App.log.net(`%cSocketConnection::${reason} 模块号：${module} , 指令号：${command}`, WARNING_STYLE);
  }

  onNote(line: string): void {
    App.log.net(line);
  }

  private createSocket(): GameSocket {
    const socket = new GameSocket();
    socket.disableInput = true;
    socket.on(GameSocket.OPEN, this, this.onOpen);
    socket.on(GameSocket.MESSAGE, this, this.onMessage);
    socket.on(GameSocket.CLOSE, this, (event) => this.onLost(SocketConnection.CLOSE, 'DISCONNECTED...', event));
    socket.on(GameSocket.ERROR, this, (event) => this.onLost(SocketConnection.ERROR, 'onIOError...', event));
    App.appInfo?.on(AppInfo.OnNetworkStatusChange, this, this.onNetworkStatus);
    return socket;
  }

  /** Only whole frames count as an answer: a frame that never ends would swallow all that follows. */
  private onMessage(data: ArrayBuffer): void {
    this.reader?.read(data);
  }

  private onOpen(): void {
    this.noteHeard();
    App.log.net(`${dateText()}SocketConnection::SERVER [${this.address}] CONNECTED...`);
    App.tips.netClose();
    this._sockNum = 0;
    this.cancelAttempt();
    const type = this.isFirestConnect ? SocketConnection.CONNECTED : SocketConnection.RECONNECTED;
    this.isFirestConnect = false;
    this.event(type);
  }

  private onLost(type: string, what: string, event: unknown): void {
    App.log.net(`SocketConnection::SERVER [${this.address}] ${what}`, event);
    this.timer.clear(this, this.giveUp);
    // Planned before the event, because a listener may decide to end the line.
    this.timer.once(AFTER_LOSS_MS, this, this.reconnect);
    this.event(type);
  }

  private onNetworkStatus(isConnected?: boolean, networkType?: string): void {
    if (isConnected && networkType !== 'none') this.reconnect();
  }

  private attempt(): void {
    this._waitConnect = false;
    this.connect(this.serverIp, this.serverPort, this.isSecure);
  }

  private noteHeard(): void {
    this.heardAt = hostSources.now();
    this.askedAt = 0;
  }

  private giveUp(): void {
    this.socket?.cleanSocket();
    this.onLost(SocketConnection.ERROR, 'TIMEOUT', null);
  }

  private cancelAttempt(): void {
    this._waitConnect = false;
    this.timer.clear(this, this.giveUp);
    this.timer.clear(this, this.reconnect);
    this.timer.clear(this, this.attempt);
  }

  private get address(): string {
    return this.serverPort ? `${this.serverIp}:${this.serverPort}` : this.serverIp;
  }
}

/** A fixed format: the device's own takes a phone a quarter of a second the first time, while the player waits. */
const dateText = () => new Date().toISOString();

/** The encoded arguments. A record with a `rawValue` stands for that value. */
function payloadOf(args: unknown): Uint8Array | undefined {
  if (args === null || args === undefined) return undefined;
  let value = args;
  const { rawValue } = args as { rawValue?: unknown };
  if (rawValue) value = rawValue;
  else if (rawValue === 0 || rawValue === false || rawValue === '') value = 0;
  return SocketConnection.transfer.encode(value).filled;
}
