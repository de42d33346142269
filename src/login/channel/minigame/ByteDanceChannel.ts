import { pageGlobals } from '#engine/host/HostPage';
import { App } from '#framework/App';
import { RegChannel } from '#framework/decorators';
import type { ChannelCallback, TextCheck } from '../ChannelModel';
import type { DataInfo } from '../DataInfo';
import type { PayInfo } from '../PayInfo';
import { payExtension } from '../payExtension';
import { MiniGameChannel, messageOf } from './MiniGameChannel';
import { byteDanceHost, type LaunchOptions, type MiniGameHost } from './MiniGameHost';
import { publisherSdk, type SdkAnswer } from './PublisherSdk';

const CONVERSATION = 3;

/** The channel of the ByteDance mini-game host. */
@RegChannel('bytedance')
export class ByteDanceChannel extends MiniGameChannel {
  /** The player's last text, as the host's own keyboard reported it. */
  private typedText: string | undefined;
  private readonly onKeyboardComplete = ({ value }: { value: string }) => {
    this.typedText = value;
  };

  override playAdvertisement(id: string, caller: unknown, callback?: ChannelCallback | null): void {
    const finish = (isWatched: boolean) => callback?.call(caller, isWatched);
    if (!id) {
      App.log.error('找不到广告ID');
      finish(false);
      return;
    }
    this.playVideo(id, finish);
  }

  override subscribe(caller: unknown, callback?: ChannelCallback | null, templateId?: string): void {
    if (templateId) this.answer(publisherSdk()?.qzSubscribeMessage({ tmplIds: [templateId] }), caller, callback);
  }

  override onlineService(): void {
    const { host } = this;
    if (!host?.canIUse?.('openCustomerServiceConversation.type.3')) return;
    host.openCustomerServiceConversation?.({
      type: CONVERSATION,
      success: () => App.log.log('调用客服成功'),
      fail: (error) => App.log.log('调用客服失败', messageOf(error)),
    });
  }

  /** Refuses a text that was not typed on the host's keyboard, without asking the host. */
  override async msgSecCheck(text: string): Promise<TextCheck> {
    if (this.typedText !== undefined && this.typedText !== text) return { result: false };
    return this.checkWord({ content: text }, text);
  }

  /** The launch options from when the host last showed the game. */
  override getLaunchOptionsSync(): LaunchOptions | undefined {
    return pageGlobals._nx_tt_onShow_options as LaunchOptions | undefined;
  }

  override navigateToScene(): void {
    this.host?.navigateToScene?.({
      scene: 'sidebar',
      success: () => App.log.log('侧边栏跳转成功'),
      fail: (error) => App.log.log('侧边栏跳转失败', messageOf(error)),
    });
  }

  protected get host(): MiniGameHost | undefined {
    return byteDanceHost();
  }

  protected listenToHost(host: MiniGameHost): void {
    host.onFavoriteStateChange?.((isFavorite) => {
      if (isFavorite) this.reportFavorite();
    });
    host.onKeyboardComplete && host.offKeyboardComplete?.(this.onKeyboardComplete);
    host.onKeyboardComplete?.(this.onKeyboardComplete);
    host.onShareAppMessage?.(() => {
      this.track('APP_MESSAGE');
      return publisherSdk()
        ?.qzShare()
        .then(() => undefined);
    });
  }

  protected override payRecord(pay: PayInfo, data: DataInfo): Record<string, unknown> {
    return asTexts({ ...super.payRecord(pay, data), ext: payExtension() });
  }

  protected override roleRecord(data: DataInfo, hasLevel: boolean): Record<string, unknown> {
    return asTexts(super.roleRecord(data, hasLevel));
  }

  protected askForShare(): Promise<SdkAnswer> | undefined {
    return publisherSdk()?.qzShate();
  }

  /** Does nothing, as the SDK has opened the share already. */
  protected openShare(): void {}

  private playVideo(adUnitId: string, finish: (isWatched: boolean) => void): void {
    const video = this.host?.createRewardedVideoAd?.({ adUnitId });
    if (!video) return;
    const loadAndThen = (show: () => unknown) =>
      video
        .load()
        .then(show)
        .catch(() => finish(false));
    const show = () =>
      video.show?.().then(
        () => App.log.log('激励视频 广告显示'),
        (error) => {
          App.log.log('广告组件发生错误', error);
          void loadAndThen(() => video.show?.());
        },
      );
    video.offLoad();
    video.offClose();
    video.offError();
    video.onLoad(() => {
      video.offLoad();
      App.log.log('广告加载完成');
      void show();
    });
    video.onError((error) => {
      video.offError();
      App.log.log('激励视频拉取失败，错误：', error);
      void loadAndThen(show);
    });
    video.onClose((result) => {
      video.offClose();
      const isEnded = result?.isEnded === true;
      App.log.log(isEnded ? '广告查看完毕' : '广告没看完哦');
      finish(isEnded);
    });
    // `onError` above hears of the failure too.
    video.load().catch(() => {});
  }

  private reportFavorite(): void {
    publisherSdk()
      ?.qzFavorite()
      .then(() => {
        this.onFavorite();
        App.log.log('收藏成功');
      })
      .catch(() => App.log.log('收藏失败'));
  }
}

/** This host accepts only texts as values. */
function asTexts(record: Record<string, unknown>): Record<string, unknown> {
  return Object.fromEntries(Object.entries(record).map(([name, value]) => [name, String(value)]));
}
