import { md5 } from 'js-md5';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { ChannelSession } from './ChannelSession';

/**
 * Signs the login where the server list came without a signature. The salt is a setting of the channel,
 * shared with the game server; without it the server will refuse the login.
 */
export function signServerList(): void {
  const list = ChannelSession.serverList;
  if (!list || list.timestamp) return;
  const salt = App.config.channelObj?.signSalt;
  if (!salt) App.log.warn('The channel has no "signSalt": the login goes out unsigned');
  list.timestamp = hostSources.now();
  list.gameSign = salt ? md5(`${ChannelSession.account.uid}${list.timestamp}${salt}`) : undefined;
}
