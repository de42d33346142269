import { App } from '#framework/App';
import { RegChannel } from '#framework/decorators';
import { ChannelSession } from './ChannelSession';
import { TestChannel } from './TestChannel';
import { withQuery } from './withQuery';

const PATH = '/loginzq/inner/login';

/** The channel for internal tests. It logs in at the address that the channel's settings name as `testServer`. */
@RegChannel('inner')
export class InnerTestChannel extends TestChannel {
  override getServerUrl(): string {
    const server = App.config.channelObj?.testServer;
    if (!server) return '';
    const userId = ChannelSession.account.uid;
    return withQuery(`${server}${PATH}`, { cid: 1, channelStr: 'neibu', time: 1, sign: 1, userId });
  }
}
