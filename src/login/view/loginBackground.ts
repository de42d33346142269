import { ScreenMetrics } from '#ui/layers/ScreenMetrics';
import type { NXImage } from '#ui/widgets/NXImage';
import { SdkFacade } from '../channel/SdkFacade';

const PICTURE = 'img_login_bg';

/** Shows the game's background, or the channel's own, over the whole screen with its insets. */
export async function showLoginBackground(image: NXImage): Promise<void> {
  const custom = SdkFacade.channelObj?.customLoginUrl as string | undefined;
  await image.setSprite(PICTURE);
  coverScreen(image);
  if (!custom) return;
  // One that can't be loaded leaves the game's own.
  await image.setSprite(custom);
  coverScreen(image);
}

/** As small as covers the screen; what is too long is cut off evenly. */
function coverScreen(image: NXImage): void {
  const { spriteFrame } = image;
  if (!image.isValid || !spriteFrame) return;
  const { relStageW, relStageH, UISafeTop, UISafeBottom } = ScreenMetrics;
  const scale = Math.max(relStageW / spriteFrame.width, relStageH / spriteFrame.height);
  image.sizeMode = 'custom';
  image.size(spriteFrame.width * scale, spriteFrame.height * scale);
  image.pos(0, (UISafeTop - UISafeBottom) / 2);
}
