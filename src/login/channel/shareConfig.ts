import { App } from '#framework/App';
import { oneOf } from '#framework/core/numbers';

export interface ShareConfig {
  share: number;
  sharegap1: number;
  sharegap2: number;
  shareFailtips: string[];
  sharetips: string[];
  shareTitles: string[];
  shareImgs?: string[];
}

const DEFAULTS: ShareConfig = {
  share: 1,
  sharegap1: 2000,
  sharegap2: 4000,
  shareFailtips: ['分享失败，请分享给好友或者群再试试！'],
  sharetips: ['哒哒哒', '尊嘟假嘟啊'],
  shareTitles: ['哒哒哒~', '尊嘟假嘟啊'],
};

const PICTURES = ['1', '2'];

/** The channel's settings for sharing. What is missing or 0 there gets its default, in the same record. */
export function shareConfig(): ShareConfig {
  const own = App.config?.channelObj?.shareCfg as Partial<ShareConfig> | undefined;
  if (!own) return DEFAULTS;
  for (const key of Object.keys(DEFAULTS) as (keyof ShareConfig)[]) {
    if (!own[key]) Object.assign(own, { [key]: DEFAULTS[key] });
  }
  return own as ShareConfig;
}

export function sharePicture(): string {
  return oneOf(shareConfig().shareImgs) || `${App.config.cdn}resource/dynamicRes/share/${oneOf(PICTURES)}.jpg`;
}

export function shareTitle(): string {
  return oneOf(shareConfig().sharetips) ?? (oneOf(['等你来玩！', '哒哒哒~']) as string);
}

export function shareMessage(): string {
  return oneOf(shareConfig().shareTitles) ?? (oneOf(['尊嘟假嘟啊!?', '哒哒哒~']) as string);
}
