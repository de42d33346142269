import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { RegChannel } from '#framework/decorators';
import { ChannelSession } from './ChannelSession';
import { TestChannel } from './TestChannel';
import { withQuery } from './withQuery';

/** The test address needs a token but never checks it. */
const PLACEHOLDER_TOKEN = '123';

/** The channel for development. The content server lists the servers, for whatever account was typed. */
@RegChannel('local')
export class LocalTestChannel extends TestChannel {
  override getServerUrl(): string {
    return withQuery(`${App.config.cdn.replace(/\/$/, '')}/${App.config.channelObj?.serverPath}`, {
      pid: 1,
      channelStr: 'xw',
      phoneType: 1,
      userId: ChannelSession.account.uid,
      token: PLACEHOLDER_TOKEN,
      timestamp: hostSources.now(),
    });
  }
}
