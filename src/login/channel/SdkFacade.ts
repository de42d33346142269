import { App } from '#framework/App';
import { channelClasses, SingletonM } from '#framework/decorators';
import type { ChannelFlagName } from '#framework/device/ChannelFlag';
import type { OperationConfigVo } from '#framework/device/OperationConfigVo';
import { reloadGame } from '#framework/device/reloadGame';
import type { ChannelConfig } from '#framework/launch/ChannelConfig';
import { LaunchHooks } from '#framework/launch/LaunchHooks';
import { NativeBridge } from '#framework/native/NativeBridge';
import { type ChannelCallback, ChannelModel, type ShareOptions, type TextCheck } from './ChannelModel';
import type { ChannelReportType } from './ChannelReportType';
import { ChannelSession } from './ChannelSession';
import type { DataInfo } from './DataInfo';
import type { PayInfo } from './PayInfo';
import type { ServerListContent, ServerVo } from './ServerListContent';

/** Serves a channel whose name no adapter has. */
@SingletonM
class PlainChannel extends ChannelModel {
  declare static readonly ins: PlainChannel;
}

/** The host as the rest of the client sees it: everything goes to the adapter of the running channel. */
export class SdkFacade {
  /** The adapter of the running channel; nothing until the configuration has named one. */
  static get getModel(): ChannelModel | undefined {
    const channel = SdkFacade.channelObj;
    if (!channel) return undefined;
    return (channelClasses.get(channel.name ?? '')?.ins as ChannelModel | undefined) ?? PlainChannel.ins;
  }

  static get gameid(): string | null {
    return App.config?.gameid ?? null;
  }

  static get channelObj(): ChannelConfig | null {
    return App.config?.channelObj ?? null;
  }

  static get operationConfigVo(): OperationConfigVo {
    return ChannelSession.account;
  }

  static get serverList(): ServerListContent | null {
    return ChannelSession.serverList;
  }

  static get curServerVo(): ServerVo | null {
    return ChannelSession.server;
  }

  static set curServerVo(server: ServerVo | null) {
    ChannelSession.server = server;
  }

  /** Sets the channel's platform up. The callback gets what the adapter reports. */
  static init(caller?: unknown, callback?: ChannelCallback | null, argument?: unknown): void {
    NativeBridge.init();
    LaunchHooks.loadingPush?.('sdkInit_Start');
    NativeBridge.setScreenKeepOn(true);
    const onReady = (...answer: unknown[]) => {
      LaunchHooks.loadingPush?.('sdkInit_End');
      callback?.apply(caller, answer);
    };
    SdkFacade.getModel?.init(caller, onReady, argument);
  }

  static login(caller: unknown, callback?: ChannelCallback | null, parameters?: unknown): void {
    SdkFacade.getModel?.login(caller, callback, parameters);
  }

  static getServerList(caller: unknown, callback?: ChannelCallback | null): void {
    SdkFacade.getModel?.getServerList(caller, callback);
  }

  static logout(): void {
    SdkFacade.getModel?.logout();
  }

  static exit(): void {
    SdkFacade.getModel?.exit();
  }

  static changeAccount(): void {
    SdkFacade.getModel?.changeAccount();
  }

  static kf(): void {
    SdkFacade.getModel?.kf();
  }

  static onlineService(): void {
    SdkFacade.getModel?.onlineService();
  }

  static showSdkBall(isShown: boolean): void {
    SdkFacade.getModel?.showSdkBall(isShown);
  }

  static report(kind: ChannelReportType, data: DataInfo): void {
    SdkFacade.getModel?.reportData(kind, data);
  }

  static buy(pay: PayInfo, data: DataInfo, caller?: unknown, callback?: ChannelCallback | null): void {
    SdkFacade.getModel?.buy(pay, data, caller, callback);
  }

  /** The callback gets true when the player has watched to the end. */
  static playAdvertisement(id: string, caller: unknown, callback?: ChannelCallback | null): void {
    SdkFacade.getModel?.playAdvertisement(id, caller, callback);
  }

  static share(caller: unknown, callback?: ChannelCallback | null, options?: ShareOptions): void {
    SdkFacade.getModel?.share(caller, callback, options);
  }

  static subscribe(caller: unknown, callback?: ChannelCallback | null, templateId?: string): void {
    SdkFacade.getModel?.subscribe(caller, callback, templateId);
  }

  static favorite(first?: unknown, second?: unknown, third?: unknown): void {
    SdkFacade.getModel?.favorite(first, second, third);
  }

  static focus(first?: unknown, second?: unknown, third?: unknown): void {
    SdkFacade.getModel?.focus(first, second, third);
  }

  static copy(caller: unknown, callback: ChannelCallback | null, text: string): void {
    if (text) SdkFacade.getModel?.copy(caller, callback, text);
  }

  /** Null when the host has no text check. */
  static async msgSecCheck(text: string, scene: number): Promise<TextCheck | null> {
    return (await SdkFacade.getModel?.msgSecCheck?.(text, scene)) ?? null;
  }

  static sendChatMessage(channel: unknown, content: string, data: DataInfo): void {
    SdkFacade.getModel?.sendChatMessage?.(channel, content, data);
  }

  static async getVIpImg(payType: unknown): Promise<string | null> {
    return (await SdkFacade.getModel?.getVIpImg?.(payType)) ?? null;
  }

  static checkFlag(flag: ChannelFlagName): boolean {
    return App.config?.checkFlag(flag) ?? false;
  }

  static reloadGame(): void {
    reloadGame();
  }
}
