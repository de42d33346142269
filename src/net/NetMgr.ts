import { App } from '#framework/App';
import { pushTable, SingletonM } from '#framework/decorators';
import { AppInfo } from '#framework/device/AppInfo';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { codeOf } from '#framework/requests/Commands';
import type { NetCallback, NetSender } from '#framework/requests/NetSender';
import { ErrorTexts } from './ErrorTexts';
import { endSession } from './endSession';
import { loggable } from './loggable';
import { NetRequest } from './NetRequest';
import { ReplyWait } from './ReplyWait';
import { SocketConnection } from './SocketConnection';

/** How a first connection ended. */
export const ConnectResult = { CONNECTED: 0, ERROR: -1, CLOSED: -2 } as const;
export type ConnectResult = (typeof ConnectResult)[keyof typeof ConnectResult];

/** In the game the server answers every 15 seconds, but a device may drop the lines of hidden apps. */
const DOUBTFUL_AFTER_MS = 60_000;
const WARNING_STYLE = 'background: #fda; color: #F00;font-size:12px';

/**
 * The one way to the game server: sends requests, matches replies to them, hands pushes to their handlers.
 * Every message passes the write-in of rewards and costs before a feature sees it.
 */
@SingletonM
export class NetMgr implements NetSender {
  declare static readonly ins: NetMgr;
  /** Write the rewards and costs of a message into the models that keep them. The player's models fill these. */
  static writeReply: ((reply: unknown) => void) | null = null;
  static writePush: ((push: unknown) => void) | null = null;
  /** Called when a lost line is open again. The login fills this. */
  static onReconnected: (() => void) | null = null;

  readonly connection = new SocketConnection();
  /** Requests without a reply, by request id. */
  readonly clientDataMap = new Map<number, NetRequest>();
  /** The same operation as `send`, for callers that keep it as a plain function. */
  readonly moduleSend: NetSender['send'] = (...request) => this.send(...request);
  private readonly errorTexts = new ErrorTexts();
  private readonly replyWait = new ReplyWait();
  private _compCallFun: ((result: ConnectResult) => void) | null = null;

  constructor() {
    this.connection.receiveHandler = (module, command, id, value) => this.receive(module, command, id, value);
    this.connection.on(SocketConnection.CONNECTING, this.replyWait, this.replyWait.forget);
    App.appInfo?.on(AppInfo.ONSHOW, this, this.checkSocketConection);
  }

  /** The callback gets the reply whatever its code, at most once; without a line it never runs. */
  send(
    module: number,
    command: number,
    args?: object | null,
    callback?: NetCallback | null,
    isJson = false,
    isQuiet = false,
  ): void {
    const request = App.pool.get(NetRequest, module, command, callback ?? null, isQuiet);
    this.clientDataMap.set(request.id, request);
    if (this.isLogging) {
      request.c2sData = loggable(module, args);
      if (this.connection.connected) App.log.net(`发送send->${module}-${command}#${request.id} ${request.c2sData}`);
    }
    if (!this.connection.send(module, command, args, request.id, isJson)) this.release(request);
    else if (callback) this.replyWait.begin(request.id);
  }

  /** Whether the reply to a tap is on its way. */
  get isTapUnanswered(): boolean {
    return this.replyWait.isOn;
  }

  receive(module: number, command: number, requestId: number, value: unknown): void {
    if (this.isLogging) App.log.net(`收到->${module}-${command}#${requestId} ${loggable(module, value)}`);
    if (requestId === 0) this.receivePush(module, command, value);
    else this.receiveReply(module, command, requestId, value);
  }

  /** Opens the line to a server. The callback gets the outcome of this first attempt, once. */
  connect(host: string, port: number, callback: (result: ConnectResult) => void): void {
    const { connection } = this;
    this._compCallFun = callback;
    connection.on(SocketConnection.CONNECTED, this, this.onConnected);
    connection.on(SocketConnection.CLOSE, this, this.onClosed);
    connection.on(SocketConnection.ERROR, this, this.onError);
    connection.on(SocketConnection.RECONNECTED, this, this.onReconnected);
    connection.connect(host, port, !App.config?.checkFlag(ChannelFlag.USE_WS));
  }

  /** Gives up a first connection that failed: nothing goes on behind the player's back, and `connect` starts afresh. */
  disconnect(): void {
    this._compCallFun = null;
    this.forgetConnectEvents();
    this.connection.off(SocketConnection.RECONNECTED, this, this.onReconnected);
    this.connection.clear();
  }

  /** Loads the texts of the error codes, once; until then the player sees bare codes. */
  loadErrorCode(callback?: () => void): Promise<void> {
    return this.errorTexts.load(callback);
  }

  /** Called when the app is shown again. Makes the line again if it is broken or has been silent for long. */
  checkSocketConection(): void {
    const { connection } = this;
    if (!connection.connected || connection.silenceMs > DOUBTFUL_AFTER_MS) connection.reconnect();
  }

  /** Ends the connection for good and tells the player why, so that no notice of a lost line hides the reason. */
  lockOut(reason: string, title: string): void {
    this.disconnect();
    endSession(reason, title);
  }

  /** The account has logged in elsewhere. */
  enforceLogout(): void {
    this.lockOut('账号已在其他设备登录，请确认账号安全。', '账号异常');
  }

  private receiveReply(module: number, command: number, requestId: number, value: unknown): void {
    const request = this.clientDataMap.get(requestId);
    const code = codeOf(value);
    if (!request) {
      const text = value === null || value === undefined ? '数据为空' : this.errorTexts.textOf(code ?? 0);
      this.showCode(text, code, module, command, value);
      return;
    }
    // Ended before the callback runs, which may show a waiting sign of its own.
    this.replyWait.end(requestId);
    try {
      if (code !== undefined && code < 0) {
        this.showCode(this.errorTexts.textOf(code), code, module, command, value, request);
      }
      NetMgr.writeReply?.(value);
      request.func?.(value);
    } finally {
      this.release(request);
    }
  }

  private receivePush(module: number, command: number, value: unknown): void {
    // Before the login information has come, the models have no data that a push could change.
    if (!ModuleMgr.ins.isInit) return;
    NetMgr.writePush?.(value);
    const handler = pushTable.get(module)?.get(command);
    if (handler) handler(value);
    else App.log.net(`收到服务端推送数据，但是没有注册回调函数，模块号：${module}，指令号：${command}`);
  }

  private showCode(
    text: string,
    code: number | undefined,
    module: number,
    command: number,
    reply: unknown,
    request?: NetRequest,
  ): void {
    const place = PlatformInfo.isDebug ? `(${code ?? text},模块:${module},接口号:${command})` : '';
    if (place) {
      const told = `发送数据：${request?.c2sData ?? ''},收到数据：${loggable(module, reply)}`;
      App.log.net(`%c${text}${place},${told}`, WARNING_STYLE);
    }
    if (!request?.isQuiet) App.tips.toast(text + place);
  }

  private release(request: NetRequest): void {
    if (!this.clientDataMap.delete(request.id)) return;
    this.replyWait.end(request.id);
    App.pool.recover(request);
  }

  private onConnected(): void {
    this.finishConnect(ConnectResult.CONNECTED);
  }

  private onClosed(): void {
    this.finishConnect(ConnectResult.CLOSED);
  }

  private onError(): void {
    this.finishConnect(ConnectResult.ERROR);
  }

  private onReconnected(): void {
    NetMgr.onReconnected?.();
  }

  private finishConnect(result: ConnectResult): void {
    this.forgetConnectEvents();
    const callback = this._compCallFun;
    this._compCallFun = null;
    callback?.(result);
  }

  private forgetConnectEvents(): void {
    this.connection.off(SocketConnection.CONNECTED, this, this.onConnected);
    this.connection.off(SocketConnection.CLOSE, this, this.onClosed);
    this.connection.off(SocketConnection.ERROR, this, this.onError);
  }

  private get isLogging(): boolean {
    return PlatformInfo.isDebug && App.config?.gameConfig?.netLog === true;
  }
}
