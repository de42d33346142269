import { ModuleMgr } from '#framework/ModuleMgr';
import { lateModel } from '../lateModel';
import { AttrSourceType } from './AttrSourceType';
import type { AttrValue } from './AttrValue';

/** Lists the bonuses of a source. A feature that is not there gives none. */
export type AttrProvider = () => readonly AttrValue[] | undefined;

/** Who lists the bonuses of each source. */
export function attrProviders(): AttrProvider[] {
  const providers: AttrProvider[] = [];
  providers[AttrSourceType.PLAYER] = () => ModuleMgr.find('PlayerModule')?.getAttr();
  providers[AttrSourceType.BOUNDARY] = () => lateModel('BoundaryModule')?.getAttr();
  providers[AttrSourceType.MARTIAL_ARTS] = () => lateModel('MartialArtsModule')?.getAttrs();
  providers[AttrSourceType.MARTIAL_ARTS_HANDBOOk] = () => lateModel('MartialArtsHandBookMgr')?.handbookAttrs();
  providers[AttrSourceType.PET] = () => lateModel('PetModule')?.getAttr();
  providers[AttrSourceType.WING] = () => lateModel('WingModule')?.getAttr();
  providers[AttrSourceType.EQUIP] = () => lateModel('EquipModule')?.getAttr();
  providers[AttrSourceType.IMMORTAL] = () => lateModel('ImmortalModule')?.getAttr();
  providers[AttrSourceType.EQUIPMENT] = () => lateModel('EquipmentModule')?.getAttr();
  providers[AttrSourceType.DARTS] = () => lateModel('DartsModule')?.getAttr();
  providers[AttrSourceType.ZHAOSHI] = () => lateModel('MartialArtsZhaoshiMgr')?.getAttr();
  providers[AttrSourceType.VEIN] = () => lateModel('VeinModule')?.getAttr();
  providers[AttrSourceType.INSTALLATION] = () => lateModel('InstallationModule')?.getAttr();
  providers[AttrSourceType.MARTIAL_ARTS_ACTIVE_SKIN] = () => lateModel('MartialArtsSkinMgr')?.activeAttrValues();
  providers[AttrSourceType.SUPER_PET] = () => lateModel('SuperPetModule')?.getAttr();
  return providers;
}
