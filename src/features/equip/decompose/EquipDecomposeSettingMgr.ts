import { SingletonM } from '#framework/decorators';
import { QualitySetting } from '#model/selection/QualitySetting';
import { EquipQualityConfigLO } from '#tables/gear/EquipQualityConfigLO';

/** Up to which quality one key picks gear to be decomposed. */
@SingletonM
export class EquipDecomposeSettingMgr extends QualitySetting {
  declare static readonly ins: EquipDecomposeSettingMgr;
  static readonly DECOMPOSE_SETTING_KEY = 'EQUIP_DECOMPOSE_SETTING';

  constructor() {
    super(EquipDecomposeSettingMgr.DECOMPOSE_SETTING_KEY, () => EquipQualityConfigLO.getAll());
  }
}
