import { lateModel } from '#model/lateModel';

const OPEN_INSTALLATION_ID = 101;

export const homestead = () => lateModel('InstallationModule');

/** Whether the building stands at which the cats sit. */
export function hasCatsBuilding(): boolean {
  const home = homestead();
  return !!home?.isOpen() && !!home.getIndexVoData(OPEN_INSTALLATION_ID, 1)?.isUnlock();
}
