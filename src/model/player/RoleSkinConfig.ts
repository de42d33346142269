import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import type { PaperDoll } from '#ui/role/PaperDoll';
import { PaperDollInfo } from './PaperDollInfo';
import './PlayerRoleConfig';

const DEFAULT_SKIN = 'Skill_Editor_Role';
const DEFAULT_NAME = '南宫飞羽';

interface FighterModel {
  modelId?: string | number;
  roleId?: string | number;
}

interface Figure {
  load(source: string | PaperDoll): unknown;
  playAni(name: string, loop: boolean): void;
}

/** The looks of fighters. */
export class RoleSkinConfig {
  /** Has the figure stand there as that fighter, and gives the name that goes with the look. */
  static showModel({ modelId = 0, roleId = 0 }: FighterModel, figure: Figure): string {
    const doll = PaperDollInfo.getInfo(modelId);
    const skin = doll ? undefined : (RoleSkinLO.get(modelId) ?? PlayerRoleConfigLO.get(roleId)?.roleLo);
    const companion = doll || skin ? undefined : PetBaseConfigLO.get(roleId);
    const source = doll ?? (skin ?? RoleSkinLO.get(companion?.model ?? DEFAULT_SKIN))?.URL;
    if (source) figure.load(source);
    figure.playAni('idle', true);
    return doll?.roleName || skin?.name || companion?.name || DEFAULT_NAME;
  }
}
