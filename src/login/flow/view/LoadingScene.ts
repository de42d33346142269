import { Host } from '#engine/host/Host';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { oneOf } from '#framework/core/numbers';
import { CacheClearHelper } from '#framework/device/CacheClearHelper';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { LayerType } from '#ui/layers/LayerType';
import { openLicencePage, showLicence } from '../../account/view/licenceText';
import { SdkFacade } from '../../channel/SdkFacade';
import { CreateRoleScene } from '../../role/view/CreateRoleScene';
import { StoryComicScene } from '../../role/view/StoryComicScene';
import { dropLoginBackground, showLoginBackground } from '../../view/loginBackground';
import { LoadingSceneH } from './LoadingScene.h';
import { LOADING_TIPS } from './splashTips';

const FILL_MS = 7500;
const LEFT_CHECK_MS = 200;
const TIP_MS = 5000;
/** The key keeps its odd spelling, because devices have it stored. */
const FIRST_LAUNCH_KEY = 'is_Fitst_Login_Open_GAME';

/** Covers the screen between the login and the first picture of the game. The bar follows the clock only. */
@component('LoadingScene')
export class LoadingScene extends LoadingSceneH {
  static ins: LoadingScene | null = null;
  override useSceneStack = false;
  override ignoreClose = true;

  static setDesc(text: string): void {
    if (LoadingScene.ins) LoadingScene.ins.descTF.text = text;
  }

  /** Puts this scene above the main scene that is about to open, whose buttons would show before its picture. */
  static coverGame(): void {
    if (LoadingScene.ins) App.gui.getLayerByName(LayerType.UI_UP)?.addChildLast(LoadingScene.ins);
  }

  /** Settles when this scene has closed. Large files that the way into the game doesn't need are loaded after that. */
  static async left(): Promise<void> {
    while (LoadingScene.ins) await new Promise<void>((resolve) => App.timer.once(LEFT_CHECK_MS, {}, resolve));
  }

  /** Loads this scene ahead, and on a new device also the first scene that a new player sees. */
  static async preload(): Promise<void> {
    await App.loader.preloadUI(LoadingScene);
    if (!SdkFacade.checkFlag(ChannelFlag.PRELOAD_MANHUA_ON) || App.storage.getBoolean(FIRST_LAUNCH_KEY, false)) return;
    App.storage.set(FIRST_LAUNCH_KEY, true, false);
    await App.loader.preloadUI(SdkFacade.checkFlag(ChannelFlag.OPEN_MANHUA) ? StoryComicScene : CreateRoleScene);
  }

  override onInit(): void {
    this.addClick(this.customerBtn, () => SdkFacade.onlineService());
    this.addClick(this.cacheBtn, () => CacheClearHelper.ins.clearCacheAlert());
    this.addClick(this.copsHtml, () => Host.HTML5 && openLicencePage());
  }

  override onShow(): void {
    LoadingScene.ins = this;
    this.customerBtn.visible = SdkFacade.checkFlag(ChannelFlag.ONLINE_SERVICE_ON);
    this.cacheBtn.visible = SdkFacade.checkFlag(ChannelFlag.GAME_REPAIR_ON);
    showLicence(this.copsHtml);
    void showLoginBackground(this.bgImg);
    this.swordsmanBox.visible = !SdkFacade.channelObj?.customLoginUrl;
    this.rateBar.progress = 0;
    App.Tween.to(this.rateBar, { progress: 1 }, FILL_MS);
    this.showTip();
    this.timer.loop(TIP_MS, this, this.showTip);
  }

  override onHide(): void {
    LoadingScene.ins = null;
    App.Tween.clearAll(this.rateBar);
    dropLoginBackground(this.bgImg);
    // A mark for measurements: from now on the player sees the game.
    performance.mark('main');
  }

  private showTip(): void {
    LoadingScene.setDesc(oneOf(LOADING_TIPS) ?? '');
  }
}
