import { InstallationModule } from '#features/homestead/buildings/InstallationModule';

const SHRINE_ID = 101;

/** Whether the building stands at which the cats sit. */
export function hasCatsBuilding(): boolean {
  return InstallationModule.ins.isOpen() && !!InstallationModule.ins.getIndexVoData(SHRINE_ID, 1)?.isUnlock();
}
