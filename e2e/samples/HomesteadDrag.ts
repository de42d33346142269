import { TouchInput } from '#engine/input/TouchInput';
import { InstallationMainScene } from '#features/homestead/map/InstallationMainScene';
import { InstallationUIMgr } from '#features/homestead/map/InstallationUIMgr';
import { App } from '#framework/App';
import type { Sample } from '../Sample';

/** The whole valley from afar, under a finger that never rests. */
export const sample: Sample = async ({ login }) => {
  await login();
  InstallationMainScene.openUI(() => InstallationUIMgr.ins.getMapView().cameraController.scrollBy(0, 5000));
  let frame = 0;
  App.timer.frameLoop(1, InstallationMainScene, () => {
    const { ins: touch } = TouchInput;
    const x = 360 + 300 * Math.sin(frame++ / 30);
    if (frame === 1) touch.start(x, 500);
    else touch.move(x, 500);
  });
};
