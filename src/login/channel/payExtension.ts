import { App } from '#framework/App';
import { ChannelFlag } from '#framework/device/ChannelFlag';

/** Settings of the channel for payments in restricted mode. */
interface PayExtension {
  appId: string;
  word: string;
  token: string;
  callbackUrl: string;
}

/** What the publisher's payment needs besides the order; empty outside restricted mode. */
export function payExtension(): string {
  if (!App.config.checkFlag(ChannelFlag.SH_ON)) return '';
  const extension = App.config.channelObj?.payExtension as PayExtension | undefined;
  return extension ? [extension.appId, extension.word, extension.token, extension.callbackUrl].join('_') : '';
}
