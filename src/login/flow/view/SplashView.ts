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
  /** Host intervals: the game's own timer doesn't run yet. */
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

  /** A channel's own picture; only the first one counts. */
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

  /** In its own lettering from the start. */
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
    // Before that nobody knows where the pictures are.
    if (!App.config.initSuccess) return;
    clearInterval(this.channelTimer);
    this.paperImg.skin = LookPicture.card;
    showLicence(this.copsHtml);
    if (!this.ownBackground) void showLoginBackground(this.bgImg);
  }
}
