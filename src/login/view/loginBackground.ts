import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Graphics } from '#engine/render/Graphics';
import type { Component } from '#engine/scene/Component';
import { App } from '#framework/App';
import { Look } from '#ui/layout/look';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import type { NXImage } from '#ui/widgets/NXImage';
import { RemoteBgLoader } from '#ui/widgets/RemoteBgLoader';
import { SdkFacade } from '../channel/SdkFacade';

export const LOGIN_BACKGROUND = 'img_login_bg';
/** Side of the sheet, larger than any screen. */
const SHEET = 3000;

/** Lays paper under a view, which is seen until the background is loaded, or if it can't be. */
export function layPaper(view: Component): void {
  view.addComponent(Graphics).rect(-SHEET / 2, -SHEET / 2, SHEET, SHEET, { color: Look.paper });
}

/** Shows the game's background, or the channel's own, over the whole screen up to its edges. */
export async function showLoginBackground(image: NXImage): Promise<void> {
  const fit = image.getComponent(AutoBGAdapScript) ?? image.addComponent(AutoBGAdapScript);
  fit.align = BgAlign.center;
  await image.setSprite(LOGIN_BACKGROUND);
  const custom = SdkFacade.channelObj?.customLoginUrl;
  // If the channel's own picture can't be loaded, the game's stays.
  if (custom) await RemoteBgLoader.changeImage(custom, image);
  fit.updateSize();
}

/** Called by the last scene of the login, to free a large picture that the game doesn't use. */
export function dropLoginBackground(image: NXImage): void {
  image.skin = '';
  App.loader.get(LOGIN_BACKGROUND, SpriteFrame)?.destroyImmediately();
}
