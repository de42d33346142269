import { InstallationModule } from '#features/homestead/buildings/InstallationModule';
import { buildingWait } from '#features/homestead/queues/buildingWait';
import { SpeedUpPickWin } from '#features/speedUp/SpeedUpPickWin';
import type { Sample } from '../Sample';

/** Several items of one kind for one upgrade. */
export const sample: Sample = async ({ login }) => {
  await login();
  const building = InstallationModule.ins.getIndexVoData(8, 1);
  if (building) SpeedUpPickWin.openUI(buildingWait(building));
};
