import { App } from '#framework/App';
import { AudioMgr } from '#framework/audio/AudioMgr';

/** Gives a new device its sound settings. Settings from an earlier run stay. */
export class GameSettingTask {
  static run(): void {
    const stored = App.storage.getJson(AudioMgr.SETTINGS_KEY, AudioMgr.DEFAULTS, false);
    App.storage.set(AudioMgr.SETTINGS_KEY, stored, false);
    App.audio?.load();
  }
}
