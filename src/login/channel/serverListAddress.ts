import { App } from '#framework/App';
import { phoneType } from './phoneType';
import { withQuery } from './withQuery';

const CHANNEL = 'Vorel';

/** The address at which the publisher's channels list the servers for a user who has logged in there. */
export function serverListAddress(user: { uid: string; token: string } | null, phone = phoneType()): string {
  const { serverPath, agent } = App.config.channelObj ?? {};
  if (!serverPath) return '';
  return withQuery(serverPath, {
    oid: agent,
    uid: user?.uid,
    channelStr: CHANNEL,
    userToken: user?.token,
    phoneType: phone,
    addition: '',
  });
}
