import { App } from '#framework/App';
import { PaperDollInfo } from '#model/player/PaperDollInfo';
import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import type { TableRow } from '#tables/core/TableRow';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import { SuperPetConfigLO } from '#tables/superPet/SuperPetConfigLO';
import { attrNumbers } from '../../sim/data/attrNumbers';
import { BattleConst } from '../../sim/data/BattleConst';
import type { BattleUnitVo, UnitModelInfo } from '../../sim/data/BattleInitInfo';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import { SkillEditorConfig } from '../../sim/data/SkillEditorConfig';
import type { BattleUnitData } from '../actors/BattleUnitData';
import { BattleUnitHelper } from '../actors/BattleUnitHelper';
import { isAttackerId } from './sides';

const DEFAULT_MP_MAX = 100;

/** Sets the data of an actor from the server's record of its unit. */
export function fillUnitData(data: BattleUnitData, unit: BattleUnitVo, isAttack: boolean): void {
  const { unitModelInfo: model, point } = unit;
  const isRole = model.unitType === BattleUnitType.PLAYER || model.unitType === BattleUnitType.BOSS;
  data.baseId = model.baseId;
  data.isAttacker = isAttack;
  data.isBoss = true;
  data.unitConfig = SkillEditorConfig.ins.getUnitConfig(SkillEditorConfig.Skill_Editor_Role);
  data.state.setState(unit.state ?? 0);
  data.attr = attrsOf(unit);
  data.zhiWawa = (isRole && PaperDollInfo.getInfo(model.model)) || null;
  const skin = data.zhiWawa ? undefined : skinOf(model);
  data.modelId = skin?.id ?? null;
  data.modelUrl = skin?.URL ?? '';
  if (isRole) {
    data.setArts(BattleUnitHelper.getSkillMap(unit.battleMAInfoVos));
    data.darts = unit.dartsInfos ?? [];
  }
  if (point && (point.x !== 0 || point.y !== 0)) data.initPoint.setTo(point.x, point.y);
  else data.initPoint.setTo(((isAttackerId(unit.id) ? -1 : 1) * BattleConst.midDis) / 2, BattleConst.Y);
}

/** The figure of a unit that isn't a paper doll. Undefined for hidden weapons. */
export function skinOf({ unitType, baseId, model }: UnitModelInfo): TableRow<typeof RoleSkinLO> | undefined {
  switch (unitType) {
    case BattleUnitType.PLAYER:
    case BattleUnitType.BOSS:
      return (
        PlayerRoleConfigLO.get(baseId)?.roleLo ??
        RoleSkinLO.get(model) ??
        RoleSkinLO.get(SkillEditorConfig.Skill_Editor_Role)
      );
    case BattleUnitType.DARTS:
      return undefined;
    case BattleUnitType.PARTNER:
      return RoleSkinLO.get(PetBaseConfigLO.get(baseId)?.model ?? 0);
    case BattleUnitType.PET:
      return RoleSkinLO.get(SuperPetConfigLO.get(baseId)?.petModelId ?? 0);
    default:
      return RoleSkinLO.get(model);
  }
}

function attrsOf({ values, rates }: BattleUnitVo): Record<string, number> {
  const attr = attrNumbers(values);
  for (const [name, rate] of Object.entries(attrNumbers(rates))) attr[name] = (attr[name] ?? 0) + rate;
  if (attr.HP === undefined && App.config?.isDebug) App.log.warn('战斗没有血量？');
  attr.HP ??= 1;
  if (!((attr.HP_MAX ?? 0) >= 1)) attr.HP_MAX = attr.HP;
  attr.MP_MAX ||= attr.MP || DEFAULT_MP_MAX;
  attr.ANGER_MAX ||= BattleConfigValueLO.ANGER_SKILL_COST ?? 0;
  return attr;
}
