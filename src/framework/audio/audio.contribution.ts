import { LaunchHooks } from '../LaunchHooks';
import { AudioMgr } from './AudioMgr';

export function register(): void {
  LaunchHooks.createAudio = (persist) => persist.addComponent(AudioMgr).load();
}
