import { App } from '#framework/App';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { MiniGameChannel } from '#login/channel/minigame/MiniGameChannel';
import { weChatHost } from '#login/channel/minigame/MiniGameHost';
import { SdkFacade } from '#login/channel/SdkFacade';
import { FissionModule } from './FissionModule';
import { FissionNetCmd } from './FissionNetCmd';
import type { FissionSubscribeType } from './kinds';
import type { Subscription } from './records';

/** With an `errCode` the prompt was not shown. */
interface HostAnswer {
  errCode?: number | string;
  errMsg?: string;
  /** The player's choice by template id. */
  res?: Record<string, string>;
}

/** Asks the host for leave to send the player one message later, and tells the server the answer. */
export class Subscribe {
  static isOpen(): boolean {
    return (
      !SdkFacade.checkFlag(ChannelFlag.SH_ON) &&
      SdkFacade.checkFlag(ChannelFlag.SUBSCRIBE_ON) &&
      !!SdkFacade.channelObj?.templates
    );
  }

  /** Whether the gift greets the player and has a menu button. */
  static isGiftOffered(): boolean {
    return PlatformInfo.onMiniGame && Subscribe.isOpen() && !FissionModule.ins.drawFirstSubscribe;
  }

  static subscribe(kind: FissionSubscribeType): void {
    const templateId = SdkFacade.channelObj?.templates?.[kind];
    if (!templateId || !Subscribe.isOpen() || FissionModule.ins.isSubscribe(kind)) return;
    SdkFacade.subscribe(
      Subscribe,
      (answer?: HostAnswer) => Subscribe.onSubscribe(kind, templateId, answer),
      templateId,
    );
  }

  /** A refusal is reported too. */
  private static onSubscribe(kind: string, templateId: string, answer: HostAnswer | undefined): void {
    if (answer?.errCode) App.log.error(`订阅拉起失败 -- 错误码:${answer.errCode}, 错误信息:${answer.errMsg}`);
    else
      FissionNetCmd.ins.subscribe(kind, Subscribe.getSubscribeVo(templateId, answer?.res?.[templateId] === 'accept'));
  }

  private static getSubscribeVo(templateId: string, isAccepted: boolean): Subscription {
    const channel = SdkFacade.getModel;
    return {
      lang: 'zh-CN',
      miniprogram_state: weChatHost()?.getAccountInfoSync?.().miniProgram?.envVersion ?? 'release',
      page: '',
      pid: SdkFacade.channelObj?.sdkParam?.pid,
      subscribe: isAccepted,
      template_id: templateId,
      touser: channel instanceof MiniGameChannel ? channel.sdkUserInfo.uid : '',
    };
  }
}
