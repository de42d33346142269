import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { lateModel } from '#model/lateModel';
import { PlayerModule } from '#model/player/PlayerModule';
import { BattleConfigValueLO } from '#tables/battle/BattleConfigValueLO';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { HangMonsterConfigLO } from '#tables/hang/HangMonsterConfigLO';
import { HangMonsterSelectLO } from '#tables/hang/HangMonsterSelectLO';
import { HangMonsterShowOutLO } from '#tables/hang/HangMonsterShowOutLO';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import { BattleAttrName } from '../../sim/data/BattleAttrName';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import { SHBattleConfig } from '../../sim/data/SHBattleConfig';
import type { SHUnitInitData } from '../../sim/unit/SHUnitInitData';
import { type HangBlock, HangModule } from './HangModule';

/** The place in the lineup of the companion who fights. */
const MAIN_POSITION = 0;

/** Creates the fighters of the idle battle from the player's present data, as the server doesn't know this battle. */
export class HangBattleHelper {
  static showBlockLO(): HangBlock {
    return HangModule.ins.showBlockLO();
  }

  /** The skeletons of the waves that can come first. */
  static firstMonsters(): string[] {
    const [wave] = HangMonsterSelectLO.getMulti(['hangId'], [HangModule.ins.showBlockLO().id]);
    const monsters = (wave?.ramdomList ?? []).flatMap((id) => HangMonsterShowOutLO.get(id)?.group ?? []);
    return monsters.flatMap((id) => RoleSkinLO.get(HangMonsterConfigLO.get(id)?.modeId ?? 0)?.URL || []);
  }

  static getPlayerData(): SHUnitInitData {
    const { role } = PlayerModule.ins.vo;
    const arts = lateModel('MartialArtsModule');
    return {
      ...fighter([SHBattleConfig.DEFAULT_NORMAL_SKILL_ID], playerValues()),
      type: BattleUnitType.PLAYER,
      baseId: role,
      modelId: PlayerRoleConfigLO.get(role)?.model ?? 0,
      battleMaInfos: arts?.getLineupSkill() ?? [],
    };
  }

  /** Null if the player has no companion for the idle battle. */
  static getXiaKeData(): SHUnitInitData | null {
    const companions = lateModel('PetModule');
    const isOpen = companions?.isOpen && ConditionMgr.checkCondition(BattleConfigValueLO.OPEN_HANG_XIAKE);
    const pet = isOpen ? companions.getPetByPos(MAIN_POSITION) : null;
    const row = pet && PetBaseConfigLO.get(pet.baseId);
    if (!row) return null;
    const values = playerValues();
    for (const [index, name] of ['HP', 'ATTACK', 'DEFEND'].entries()) {
      values[name] = (values[name] || 1) * (row.playerRates?.[index] ?? 1) * (BattleConfigValueLO.HANG_XIAKE_Rate || 1);
    }
    values.MP = Number.MAX_VALUE;
    const skills = lateModel('PetHelper')?.getSkills(row.id, pet.stage) ?? [];
    const skillIds = skills.flatMap((skill) => skill.skillIds ?? []);
    return { ...fighter(skillIds, values), type: BattleUnitType.PARTNER, baseId: row.id, modelId: row.model };
  }
}

function playerValues(): Record<string, number> {
  const all = AttributeMgr.ins.getAllObj();
  return Object.fromEntries(BattleAttrName.getAllEnum().map(({ name }) => [name, all[name] ?? 0]));
}

function fighter(skillIds: readonly string[], values: Readonly<Record<string, number>>) {
  const { HP = 0, MP = 0, HP_MAX, MP_MAX } = values;
  return {
    weapon: null,
    skillIds,
    firstSkillIds: skillIds,
    values: { ...values, HP_MAX: HP_MAX || HP, MP_MAX: MP_MAX || MP },
    fightScore: PlayerModule.ins.fight,
    angerSkillId: '',
    battleMaInfos: [],
    dartsInfos: [],
  };
}
