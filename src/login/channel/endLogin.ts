import { App } from '#framework/App';
import { reloadGame } from '#framework/device/reloadGame';
import { ChannelSession } from './ChannelSession';

/** The platform's login has ended without a way on: the player hears why, and may start afresh. */
export function endLogin(reason: string): void {
  void ChannelSession.viewsReady.then(() => App.tips.alert(reason, '', reloadGame));
}
