import type { InstallationConfig } from './InstallationConfig';
import type { InstallationVoData } from './InstallationVoData';

type BuildingClass = new (baseLo: InstallationConfig, index: number) => InstallationVoData;

const classes = new Map<string, BuildingClass>();

/** Buildings of this `clientType` have ways of their own. */
export function buildingClass(clientType: string) {
  return (cls: BuildingClass): void => {
    classes.set(clientType, cls);
  };
}

export const buildingClassOf = (clientType: string) => classes.get(clientType);
