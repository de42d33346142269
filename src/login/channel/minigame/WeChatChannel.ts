import { App } from '#framework/App';
import { RegChannel } from '#framework/decorators';
import { AppInfo } from '#framework/device/AppInfo';
import type { ChannelCallback, TextCheck } from '../ChannelModel';
import { MiniGameChannel, messageOf } from './MiniGameChannel';
import { type MiniGameHost, type ShareContent, weChatHost } from './MiniGameHost';
import { publisherSdk, type SdkAnswer, trackingSdk } from './PublisherSdk';

/** The channel of the WeChat mini-game host. */
@RegChannel('wechat')
export class WeChatChannel extends MiniGameChannel {
  private isFollowingApp = false;

  override login(caller: unknown, callback?: ChannelCallback | null, parameters?: unknown): void {
    if (this._isInit && !this.isFollowingApp) {
      this.isFollowingApp = true;
      App.appInfo.on(AppInfo.ONSHOW, this, () => trackingSdk()?.onEnterForeground?.());
      App.appInfo.on(AppInfo.ONHIDE, this, () => trackingSdk()?.onEnterBackground?.());
    }
    super.login(caller, callback, parameters);
  }

  /** The publisher's SDK translates the id into the host's own number of the advertisement. */
  override playAdvertisement(id: string, caller: unknown, callback?: ChannelCallback | null): void {
    const finish = (isWatched: boolean) => callback?.call(caller, isWatched);
    if (!id) {
      App.log.error('找不到广告ID');
      finish(false);
      return;
    }
    publisherSdk()
      ?.getAdInfo({ configId: id })
      .then(({ info }) => {
        if (info) this.playVideo(String(info), finish);
        else App.log.log('广告信息返回失败');
      })
      .catch((error) => App.log.log('广告信息返回错误', messageOf(error)));
  }

  override subscribe(caller: unknown, callback?: ChannelCallback | null, templateId?: string): void {
    if (templateId) this.answer(publisherSdk()?.qzrequestSubscribeMessage([templateId]), caller, callback);
  }

  override onlineService(): void {
    publisherSdk()
      ?.customerService({})
      .catch((error) => App.log.log('调用客服失败', messageOf(error)));
  }

  override msgSecCheck(text: string, scene: number): Promise<TextCheck> {
    return this.checkWord({ version: 2, scene, content: text }, text);
  }

  override async getVIpImg(payType: unknown): Promise<string | undefined> {
    try {
      return (await publisherSdk()?.getVipImg({ pay_type: payType }))?.img_url;
    } catch {
      return undefined;
    }
  }

  protected get host(): MiniGameHost | undefined {
    return weChatHost();
  }

  protected listenToHost(host: MiniGameHost): void {
    host.onAddToFavorites?.(() => this.onFavorite());
    host.onShareAppMessage?.(() => {
      this.track('APP_MESSAGE');
      return publisherSdk()
        ?.shareMsg({})
        .then(contentOf, () => undefined);
    });
  }

  protected askForShare(): Promise<SdkAnswer> | undefined {
    return publisherSdk()?.shareMsg({});
  }

  protected openShare(content: { title: string; img_url: string }): void {
    this.host?.shareAppMessage?.({ title: content.title, imageUrl: content.img_url });
  }

  private playVideo(adUnitId: string, finish: (isWatched: boolean) => void): void {
    const video = this.host?.createRewardedVideoAd?.({ adUnitId });
    if (!video?.show) {
      App.log.log('rewardedVideoAd.show方法不存在');
      finish(false);
      return;
    }
    const reload = () =>
      video
        .load()
        .then(() => video.show?.())
        .catch(() => finish(false));
    const show = () =>
      video.show?.().catch(() => {
        App.log.log('再次拉去广告失败');
        void reload();
      });
    video.offLoad();
    video.offClose();
    video.offError();
    // Older versions of the host don't report whether the video was watched to its end.
    video.onClose((result) => {
      video.offClose();
      finish(result === undefined || result.isEnded === true);
    });
    video.onError(() => {
      video.offError();
      void reload();
    });
    if (video.isReady?.()) {
      void show();
      return;
    }
    video.onLoad(() => {
      // The host loads the next video as soon as this one is closed, and must not play it.
      video.offLoad();
      void show();
    });
  }
}

function contentOf({ info }: SdkAnswer): ShareContent | undefined {
  return info && { title: info.title, imageUrl: info.img_url };
}
