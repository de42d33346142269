import { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import type { TableRow } from '#tables/core/TableRow';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsFeatureConfigLO } from '#tables/martialArts/MartialArtsFeatureConfigLO';
import { MartialArtsStageCostConfigLO } from '#tables/martialArts/MartialArtsStageCostConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';
import { MartialArtsZhaoShiStageConfigLO } from '#tables/martialArts/MartialArtsZhaoShiStageConfigLO';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PetStageUpBaseConfigLO } from '#tables/pet/PetStageUpBaseConfigLO';
import { LevelSettingLO } from '#tables/player/LevelSettingLO';
import { SortedMap } from '../core/SortedMap';
import { simLog } from '../core/simLog';
import { onSimReset } from '../core/simReset';
import type { BattleFighterVo, BattleMAInfoVo, BattleUnitVo } from '../data/BattleInitInfo';
import { BattleUnitType } from '../data/BattleUnitType';
import { SHAttrCalc } from '../unit/SHAttrCalc';

type MonsterRow = TableRow<typeof MonsterFighterLO>;
type StarRow = TableRow<typeof MartialArtsStarConfigLO>;
type ArtRow = TableRow<typeof MartialArtsConfigLO>;

/** What a unit gets by its skill levels. */
interface Grants {
  initIds: string[];
  skillIds: string[];
  passiveIds: string[];
}

interface Levels {
  forEach(visit: (tag: string, level: number) => unknown): void;
}

/**
 * Converts a monster's row to a record like that of a player, so that it fights with martial arts, moves and
 * companions. The order of the skills must stay as it is, since it decides the random numbers of a battle.
 */
export class SHMonsterFighterBuilder {
  private static instance: SHMonsterFighterBuilder | null = null;
  static {
    onSimReset(() => {
      SHMonsterFighterBuilder.instance = null;
    });
  }

  /** Stages of martial arts by their required level. */
  private readonly stageCostConfigTreeMap = new SortedMap<number>();

  constructor() {
    for (const row of MartialArtsStageCostConfigLO.getAll()) this.stageCostConfigTreeMap.set(row.levelLimit, row.id);
  }

  static get ins(): SHMonsterFighterBuilder {
    SHMonsterFighterBuilder.instance ??= new SHMonsterFighterBuilder();
    return SHMonsterFighterBuilder.instance;
  }

  /** True for inner methods and light-foot arts, which have their own slots. */
  static isAssist(type: string): boolean {
    return type === 'QING_GONG' || type === 'XIN_FA';
  }

  create(monsterId: number): BattleFighterVo | null {
    const row = MonsterFighterLO.get(monsterId);
    if (!row) {
      simLog.error('没有找到怪物', monsterId);
      return null;
    }
    const main = this.convertUnit(row);
    return {
      id: monsterId,
      playerId: null,
      monsterId,
      attack: false,
      units: [main, ...this.buildPetUnit(row.petIds, main)],
      maDeployInfo: { mainSlot2MaId: {}, assistSlot2Id: {} },
      modelInfo: row.modelInfo ?? null,
      immortalInfos: [],
    };
  }

  convertUnit(row: MonsterRow): BattleUnitVo {
    const values: Record<string, number> = {};
    const rates: Record<string, number> = {};
    row.values?.forEach((name, value) => {
      values[name] = value;
    });
    row.rates?.forEach((name, value) => {
      rates[name] = value;
    });
    values.HP_MAX = values.HP ?? 0;
    values.MP_MAX = values.MP ?? 0;
    return {
      ...emptyUnit(),
      unitModelInfo: {
        baseId: row.modelInfo?.roleId ?? 0,
        level: row.level,
        model: row.modelInfo?.modelId ?? 0,
        unitType: BattleUnitType.PLAYER,
        fight: this.calFight(row.level, { ...values, ...rates }),
        wingSkinId: 0,
      },
      values,
      rates,
      initEffectIds: [...(row.initIds ?? [])],
      battleMAInfoVos: this.martialArtsOf(row),
    };
  }

  /** The companions "[id_stage,…]" of the unit. They have its attributes. */
  buildPetUnit(petIds: string, main: BattleUnitVo): BattleUnitVo[] {
    return entriesOf(petIds).map((entry) => {
      const [petId = 0, stage = 0] = entry.split('_').map((part) => Number.parseInt(part, 10));
      const pet = PetBaseConfigLO.get(petId);
      const levels = pet && PetStageUpBaseConfigLO.getMultiOne(['quality', 'stage'], [pet.quality, stage])?.skillLvList;
      const levelByTag = new Map<string, number>();
      pet?.petSkills?.forEach((tag, index) => {
        const level = levels?.[index];
        if (level !== undefined) levelByTag.set(tag, level);
      });
      const { initIds, skillIds, passiveIds } = grantsOf(levelByTag);
      return {
        ...emptyUnit(),
        unitModelInfo: {
          baseId: petId,
          level: stage,
          model: pet?.model ?? 0,
          unitType: BattleUnitType.PET,
          fight: 0,
          wingSkinId: 0,
        },
        values: { ...main.values },
        rates: { ...main.rates },
        initEffectIds: initIds,
        skillIds,
        passiveIds,
      };
    });
  }

  /** `moves`: "moveId_stage;…" */
  buildBattleSkill(star: StarRow, art: ArtRow | undefined, slotId: number, moves: string | undefined): BattleMAInfoVo {
    return {
      id: -1,
      baseId: star.baseId,
      slotId,
      type: art?.type ?? '',
      star: star.star,
      level: star.maxLevel,
      ...grantsOf(this.skillLevels(star, art, moves)),
      skillId: '',
      zhaoshiId: 0,
      zhaoshiQuality: 0,
      addWeightPercent: 0,
      attrs: {},
      gemstoneStyleLevel: 0,
      gemstoneStyleBaseId: 0,
      gemstoneInfos: [],
      gemstonePassiveIds: [],
      campId: -1,
      campLevel: -1,
    };
  }

  /** Computes the fight score. Writes coefficients and partial scores into the record. */
  calFight(level: number, attr: Record<string, number>): number {
    const row = LevelSettingLO.get(level) ?? LevelSettingLO.getLast();
    row?.fightRation?.forEach((name, value) => {
      attr[name] = value;
    });
    return SHAttrCalc.calculateAttrValue(attr);
  }

  private martialArtsOf(row: MonsterRow): BattleMAInfoVo[] {
    const moves = entriesOf(row.xinfaGroup);
    const infos: BattleMAInfoVo[] = [];
    let mainSlot = 1;
    let assistSlot = 1;
    [...(row.maStarId ?? []), ...(row.fuzhuMaStarId ?? [])].forEach((starId, index) => {
      const star = MartialArtsStarConfigLO.get(starId);
      if (!star) return;
      const art = MartialArtsConfigLO.get(star.baseId);
      const slot = SHMonsterFighterBuilder.isAssist(art?.type ?? '') ? assistSlot++ : mainSlot++;
      infos.push(this.buildBattleSkill(star, art, slot, moves[index]));
    });
    return infos;
  }

  /** The highest level of each tag from all sources, in the order in which the tags first appear. */
  private skillLevels(star: StarRow, art: ArtRow | undefined, moves: string | undefined): Map<string, number> {
    const levelByTag = new Map<string, number>();
    const raise = (levels: Levels | undefined): void => {
      levels?.forEach((tag, level) => {
        levelByTag.set(tag, Math.max(levelByTag.get(tag) ?? 0, level));
      });
    };
    const stage = this.stageCostConfigTreeMap.floor(star.maxLevel) ?? 0;
    for (const feature of MartialArtsFeatureConfigLO.getMulti(['baseId'], [star.baseId])) {
      if (feature.needStage <= stage && feature.needStar <= star.star) raise(feature.skillTag2Lv);
    }
    for (const earlier of MartialArtsStarConfigLO.getMulti(['baseId'], [star.baseId])) {
      if (earlier.star <= star.star) raise(earlier.skillTag2Lv);
    }
    for (const move of moves ? moves.split(';') : []) {
      const [moveId = 0, moveStage = 0] = move.split('_').map((part) => Number.parseInt(part, 10));
      raise(MartialArtsZhaoShiConfigLO.get(moveId)?.skillTag2Lv);
      raise(MartialArtsZhaoShiStageConfigLO.getMultiOne(['baseId', 'stage'], [moveId, moveStage])?.skillTag2Lv);
    }
    raise(art?.skillTag2Lv);
    return levelByTag;
  }
}

function emptyUnit(): BattleUnitVo {
  return {
    id: '',
    point: null,
    position: 0,
    unitModelInfo: { baseId: 0, model: 0, fight: 0, unitType: BattleUnitType.PLAYER },
    skillIds: [],
    passiveIds: [],
    battleMAInfoVos: [],
    buffIds: [],
    state: 0,
    angerSkillId: '',
    dartsInfos: [],
  };
}

/** Parses "[a,b]" to a list. Empty for no text and for "[]". */
function entriesOf(text: string): string[] {
  const inner = text.replace(/[[\]]/g, '');
  return inner === '' ? [] : inner.split(',');
}

function grantsOf(levelByTag: ReadonlyMap<string, number>): Grants {
  const grants: Grants = { initIds: [], skillIds: [], passiveIds: [] };
  for (const [tag, level] of levelByTag) {
    for (const row of ModuleSkillConfigLO.getMulti(['tag', 'level'], [tag, level])) {
      grants.initIds.push(...(row.initIds ?? []));
      grants.skillIds.push(...(row.skillIds ?? []));
      grants.passiveIds.push(...(row.passiveIds ?? []));
    }
  }
  return grants;
}
