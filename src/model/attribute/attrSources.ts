import { ModuleMgr } from '#framework/ModuleMgr';
import { lateModel } from '../lateModel';
import { AttrSourceType } from './AttrSourceType';
import type { AttrValue } from './AttrValue';

/** Lists the bonuses of a source. A feature that is not there gives none. */
export type AttrProvider = () => readonly AttrValue[] | undefined;

interface Source {
  getAttr: AttrProvider;
}

/** Who lists the bonuses of each source. */
export function attrProviders(): AttrProvider[] {
  const providers: AttrProvider[] = [];
  providers[AttrSourceType.PLAYER] = () => ModuleMgr.find('PlayerModule')?.getAttr();
  providers[AttrSourceType.BOUNDARY] = () => lateModel<Source>('BoundaryModule')?.getAttr();
  providers[AttrSourceType.MARTIAL_ARTS] = () => lateModel<{ getAttrs: AttrProvider }>('MartialArtsModule')?.getAttrs();
  providers[AttrSourceType.MARTIAL_ARTS_HANDBOOk] = () =>
    lateModel<{ handbookAttrs: AttrProvider }>('MartialArtsHandBookMgr')?.handbookAttrs();
  providers[AttrSourceType.PET] = () => lateModel<Source>('PetModule')?.getAttr();
  providers[AttrSourceType.WING] = () => lateModel<Source>('WingModule')?.getAttr();
  providers[AttrSourceType.EQUIP] = () => lateModel<Source>('EquipModule')?.getAttr();
  providers[AttrSourceType.IMMORTAL] = () => lateModel<Source>('ImmortalModule')?.getAttr();
  providers[AttrSourceType.EQUIPMENT] = () => lateModel<Source>('EquipmentModule')?.getAttr();
  providers[AttrSourceType.DARTS] = () => lateModel<Source>('DartsModule')?.getAttr();
  providers[AttrSourceType.ZHAOSHI] = () => lateModel<Source>('MartialArtsZhaoshiMgr')?.getAttr();
  providers[AttrSourceType.VEIN] = () => lateModel<Source>('VeinModule')?.getAttr();
  providers[AttrSourceType.INSTALLATION] = () => lateModel<Source>('InstallationModule')?.getAttr();
  providers[AttrSourceType.MARTIAL_ARTS_ACTIVE_SKIN] = () =>
    lateModel<{ activeAttrValues: AttrProvider }>('MartialArtsSkinMgr')?.activeAttrValues();
  providers[AttrSourceType.SUPER_PET] = () => lateModel<Source>('SuperPetModule')?.getAttr();
  return providers;
}
