import type { SpineBattleRoleAnimation } from '#battle/view/figure/SpineBattleRoleAnimation';
import { RoleSkinLO, Skill_Editor_Role } from '#tables/battle/RoleSkinLO';
import { rowClass, rowOf } from '#tables/core/RowClasses';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import { PaperDollInfo } from './PaperDollInfo';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    RoleSkinLO: RoleSkinConfig;
  }
}

const DEFAULT_NAME = '南宫飞羽';

interface FighterModel {
  modelId?: string | number;
  roleId?: string | number;
}

type Figure = Pick<SpineBattleRoleAnimation, 'load' | 'playAni'>;

/** The look of a fighter: its skeleton and its pictures. */
@rowClass('RoleSkinLO')
export class RoleSkinConfig extends rowOf(RoleSkinLO) {
  /** Shows the fighter with this figure, and returns the name that belongs to the look. */
  static showModel(fighter: FighterModel, figure: Figure): string {
    const doll = PaperDollInfo.getInfo(fighter.modelId);
    const { source, name } = doll ? { source: doll, name: doll.roleName } : skeletonOf(fighter);
    if (source) void figure.load(source);
    figure.playAni('idle', true);
    return name || DEFAULT_NAME;
  }

  get URL(): string {
    return this.model;
  }
  get bodyURL(): string {
    return `body_${this.id}`;
  }
  get bodyHalfURL(): string {
    return `body_half_${this.id}`;
  }
  get storyURL(): string {
    return `Story_${this.id}`;
  }
  get cardURL(): string {
    return `card_${this.id}`;
  }
  get squareIcon(): string {
    return `fang_${this.id}`;
  }
  get circleIcon(): string {
    return `yuan_${this.id}`;
  }
}

function skeletonOf({ modelId = 0, roleId = 0 }: FighterModel): { source?: string; name?: string } {
  const skin = RoleSkinLO.get(modelId) ?? RoleSkinLO.get(PlayerRoleConfigLO.get(roleId)?.model ?? 0);
  if (skin) return { source: skin.URL, name: skin.name };
  const companion = PetBaseConfigLO.get(roleId);
  const own = companion && RoleSkinLO.get(companion.model);
  return own ? { source: own.URL, name: companion.name } : { source: RoleSkinLO.get(Skill_Editor_Role)?.URL };
}
