import { LaunchHooks } from '#framework/LaunchHooks';
import { LayerMgr } from './layers/LayerMgr';

export function register(): void {
  LaunchHooks.createGui = (guiRoot) => new LayerMgr(guiRoot);
}
