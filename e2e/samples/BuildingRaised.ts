import { InstallationModule } from '#features/homestead/buildings/InstallationModule';
import { InsBuildSystemUpgradSuccScene } from '#features/homestead/buildingWindow/view/InsBuildSystemUpgradSuccScene';
import type { Sample } from '../Sample';

/** A building has reached its next level. */
export const sample: Sample = async ({ login }) => {
  await login();
  const hall = InstallationModule.ins.getIndexVoData(1, 1);
  if (hall) InsBuildSystemUpgradSuccScene.openUI(hall, false);
};
