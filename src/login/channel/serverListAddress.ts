import { App } from '#framework/App';
import { phoneType } from './phoneType';
import { withQuery } from './withQuery';

const CHANNEL = 'Vorel';

/** Where the publisher's channels ask for their servers, as the user who has logged in there. */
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
