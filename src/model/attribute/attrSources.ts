import { lateModel } from '../lateModel';
import { AttrSourceType } from './AttrSourceType';
import type { AttrValue } from './AttrValue';

export type AttrProvider = () => readonly AttrValue[] | undefined;

/** Which operation of which model lists the bonuses of a source. A feature that is not there gives none. */
const SOURCES: readonly (readonly [source: AttrSourceType, model: string, operation: string])[] = [
  [AttrSourceType.PLAYER, 'PlayerModule', 'getAttr'],
  [AttrSourceType.BOUNDARY, 'BoundaryModule', 'getAttr'],
  [AttrSourceType.MARTIAL_ARTS, 'MartialArtsModule', 'getAttrs'],
  [AttrSourceType.MARTIAL_ARTS_HANDBOOk, 'MartialArtsHandBookMgr', 'handbookAttrs'],
  [AttrSourceType.PET, 'PetModule', 'getAttr'],
  [AttrSourceType.WING, 'WingModule', 'getAttr'],
  [AttrSourceType.EQUIP, 'EquipModule', 'getAttr'],
  [AttrSourceType.IMMORTAL, 'ImmortalModule', 'getAttr'],
  [AttrSourceType.EQUIPMENT, 'EquipmentModule', 'getAttr'],
  [AttrSourceType.DARTS, 'DartsModule', 'getAttr'],
  [AttrSourceType.ZHAOSHI, 'MartialArtsZhaoshiMgr', 'getAttr'],
  [AttrSourceType.VEIN, 'VeinModule', 'getAttr'],
  [AttrSourceType.INSTALLATION, 'InstallationModule', 'getAttr'],
  [AttrSourceType.MARTIAL_ARTS_ACTIVE_SKIN, 'MartialArtsSkinMgr', 'activeAttrValues'],
  [AttrSourceType.SUPER_PET, 'SuperPetModule', 'getAttr'],
];

export function attrProviders(): AttrProvider[] {
  const providers: AttrProvider[] = [];
  for (const [source, name, operation] of SOURCES) {
    providers[source] = () => lateModel<Record<string, AttrProvider>>(name)?.[operation]?.();
  }
  return providers;
}
