import type { Listener } from '#framework/core/Listener';
import { lateModel } from '#model/lateModel';

const OPEN_INSTALLATION_ID = 101;

interface Homestead extends Listener {
  isOpen(): boolean;
  getIndexVoData(configId: number, index: number): { isUnlock(): boolean } | null | undefined;
}

export const homestead = () => lateModel<Homestead>('InstallationModule');

/** Whether the building stands at which the cats sit. */
export function hasCatsBuilding(): boolean {
  const home = homestead();
  return !!home?.isOpen() && !!home.getIndexVoData(OPEN_INSTALLATION_ID, 1)?.isUnlock();
}
