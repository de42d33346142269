import { InstallationMainScene } from '#features/homestead/map/InstallationMainScene';
import { InstallationUIMgr } from '#features/homestead/map/InstallationUIMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  const night = new Date(TimerMgr.time).setHours(21, 40);
  Object.defineProperty(TimerMgr, 'time', { get: () => night });
  InstallationMainScene.openUI(() => InstallationUIMgr.ins.getMapView().cameraController.scrollBy(0, 5000));
};
