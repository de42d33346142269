import type { SpriteFrame } from '#engine/assets/SpriteFrame';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { createView } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { RemoteBgLoader } from '#ui/widgets/RemoteBgLoader';
import { openLicencePage, showLicence } from '../../account/view/licenceText';
import { loadNameFont } from '../../role/view/nameFont';
import { layPaper, showLoginBackground } from '../../view/loginBackground';
import { SplashViewH } from './SplashView.h';
import { SPLASH_TIPS } from './splashTips';

const TIP_MS = 3500;
const CHANNEL_CHECK_MS = 200;

/** What the player sees from the first moment until the game is there. It needs no service of the client. */
@component('SplashView')
export class SplashView extends SplashViewH {
  private static shown: SplashView | null = null;
  private _index = 0;
  /** Both use intervals of the host, as the game's own timer doesn't run yet. */
  private tipTimer: ReturnType<typeof setInterval> | undefined;
  private channelTimer: ReturnType<typeof setInterval> | undefined;
  private ownBackground: SpriteFrame | null = null;

  static open(): void {
    const node = App.root?.firstNode;
    if (!node || SplashView.shown) return;
    SplashView.shown = createView(SplashView);
    node.addChildLast(SplashView.shown);
    RemoteBgLoader.setSplashBackground = SplashView.setBgImg;
  }

  static close(): void {
    SplashView.shown?.node.destroy();
    SplashView.shown = null;
    const { root } = App;
    root?.firstNode?.destroy();
    if (root) root.firstNode = null;
  }

  /** Shows the channel's own picture; later calls change nothing. */
  static setBgImg(frame: SpriteFrame): void {
    const { shown } = SplashView;
    if (!shown || shown.ownBackground || !frame.isValid) return;
    shown.ownBackground = frame.addRef();
    shown.bgImg.spriteFrame = frame;
  }

  override onShow(): void {
    layPaper(this);
    this.addClick(this.copsHtml, openLicencePage);
    void this.showName();
    this.showTip();
    this.tipTimer = setInterval(() => this.showTip(), TIP_MS);
    this.channelTimer = setInterval(() => this.checkChannel(), CHANNEL_CHECK_MS);
  }

  override onNXDestroy(): void {
    super.onNXDestroy();
    clearInterval(this.tipTimer);
    clearInterval(this.channelTimer);
    this.ownBackground?.decRef();
  }

  /** Shows the game's name once its font is there, so that the lettering doesn't change before the player's eyes. */
  private async showName(): Promise<void> {
    this.gameNameTF.visible = false;
    await loadNameFont();
    if (this.isValid) this.gameNameTF.visible = true;
  }

  showTip(): void {
    this.titleTxt.text = SPLASH_TIPS[this._index] ?? '';
    this._index = (this._index + 1) % SPLASH_TIPS.length;
  }

  private checkChannel(): void {
    // Until the configuration is loaded, the address of the pictures isn't known.
    if (!App.config.initSuccess) return;
    clearInterval(this.channelTimer);
    this.paperImg.skin = LookPicture.card;
    showLicence(this.copsHtml);
    if (!this.ownBackground) void showLoginBackground(this.bgImg);
  }
}
