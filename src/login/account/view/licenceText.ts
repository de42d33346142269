import type { RichText } from '#engine/text/RichText';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { NativeBridge } from '#framework/native/NativeBridge';
import { SdkFacade } from '../../channel/SdkFacade';

/** Shows the channel's copyright and licence text, where it has one. */
export function showLicence(html: RichText): void {
  const text = SdkFacade.channelObj?.makeCopysInfo;
  html.text = text ?? '';
  html.visible = !!text && !SdkFacade.checkFlag(ChannelFlag.SH_ON);
}

/** Opens the page of the authority that gave the licence. */
export function openLicencePage(): void {
  const address = SdkFacade.channelObj?.icpJump;
  if (address) NativeBridge.openBrowserUrl(address);
}
