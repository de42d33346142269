import { App } from '#framework/App';
import { type ChannelCallback, ChannelModel } from './ChannelModel';
import { signServerList } from './signServerList';

const AD_FRAMES = 3;

/** What the two test channels share: they sign logins themselves, and their host answers at once. */
export class TestChannel extends ChannelModel {
  override serverComp(): void {
    signServerList();
    super.serverComp();
  }

  /** Answers without a result, which counts as a failed share. */
  override share(caller: unknown, callback?: ChannelCallback | null): void {
    callback?.call(caller);
  }

  override playAdvertisement(_id: string, caller: unknown, callback?: ChannelCallback | null): void {
    App.timer.frameOnce(AD_FRAMES, {}, () => callback?.call(caller, true));
  }
}
