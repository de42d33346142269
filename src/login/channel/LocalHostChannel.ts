import { pageGlobals } from '#engine/host/HostPage';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { RegChannel } from '#framework/decorators';
import { lateModel } from '#model/lateModel';
import type { ChannelCallback } from './ChannelModel';
import { LocalTestChannel } from './LocalTestChannel';
import type { LaunchOptions } from './minigame/MiniGameHost';

/** The channel for development: it plays a mini-game host whose player agrees to everything. */
@RegChannel('localHost')
export class LocalHostChannel extends LocalTestChannel {
  private readonly launchOptions: LaunchOptions = { sidebarIsExist: true, openBySidebar: false };

  override share(caller: unknown, callback?: ChannelCallback | null): void {
    pageGlobals.shareTime = hostSources.now();
    callback?.call(caller, 1);
  }

  override subscribe(caller: unknown, callback?: ChannelCallback | null, templateId?: string): void {
    if (templateId) callback?.call(caller, { res: { [templateId]: 'accept' } });
  }

  override favorite(): void {
    lateModel('FissionModule')?.wxClickCollectBtn();
  }

  override getLaunchOptionsSync(): LaunchOptions {
    return this.launchOptions;
  }

  /** Acts as if the player had come back through the sidebar at once. */
  override navigateToScene(): void {
    this.launchOptions.openBySidebar = true;
    App.appInfo.appOnShow();
  }
}
