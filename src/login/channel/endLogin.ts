import { App } from '#framework/App';
import { reloadGame } from '#framework/device/reloadGame';
import { ChannelSession } from './ChannelSession';

/** Tells the player why the platform's login has failed, and offers a fresh start. */
export function endLogin(reason: string): void {
  void ChannelSession.viewsReady.then(() => App.tips.alert(reason, '', reloadGame));
}
