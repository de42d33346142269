import { pageGlobals } from '#engine/host/HostPage';

/** What the publisher's calls answer. Which fields are there depends on the call. */
export interface SdkAnswer {
  msg?: string;
  // biome-ignore lint/suspicious/noExplicitAny: each call has an answer of its own
  info?: any;
  img_url?: string;
}

type Call = (record: object) => Promise<SdkAnswer>;

/** The publisher's SDK, which the host hands to the game as `QZSDK`. Some spellings are its own. */
export interface PublisherSdk {
  qzInit: (parameters: unknown) => Promise<SdkAnswer>;
  qzLogin: () => Promise<SdkAnswer>;
  qzEntry: Call;
  qzRole: Call;
  qzLevel: Call;
  qzPay: Call;
  qzShate: () => Promise<SdkAnswer>;
  qzShare: () => Promise<SdkAnswer>;
  shareMsg: Call;
  qzFavorite: () => Promise<SdkAnswer>;
  qzSubscribeMessage: Call;
  qzrequestSubscribeMessage: Call;
  qzCheckWord: Call;
  customerService: Call;
  getAdInfo: Call;
  getVipImg: Call;
  sendChatMessage: Call;
}

/** The advertiser's tracking, which comes with the answer of `qzInit`. */
export interface TrackingSdk {
  track(event: string, parameters: object): void;
  onAddToWishlist(): void;
  onTutorialFinish(): void;
  onEnterForeground(): void;
  onEnterBackground(): void;
}

export const publisherSdk = () => pageGlobals.QZSDK as PublisherSdk | undefined;
export const trackingSdk = () => pageGlobals.gdtSdk as Partial<TrackingSdk> | undefined;
