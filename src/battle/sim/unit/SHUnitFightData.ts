import { BitOper } from '#framework/core/BitOper';
import { attrNumbers } from '../data/attrNumbers';
import type { BattleMAInfoVo, DartsInfo } from '../data/BattleInitInfo';
import type { UnitDataReport } from '../data/BattleRecords';
import { BattleUnitType } from '../data/BattleUnitType';
import { Point2D } from '../data/Point2D';
import { SkillEditorConfig, type SkillEditorUnitCfg } from '../data/SkillEditorConfig';
import type { SHUnitInitData } from './SHUnitInitData';

/** The data with which a unit enters a battle, and its present attributes. */
export class SHUnitFightData {
  modelId: string | number = '';
  baseId: string | number | null = null;
  weapon: string | null = null;
  unitCfg!: SkillEditorUnitCfg;
  /** `UnitState` bits. */
  readonly state = new BitOper();
  attr: Record<string, number> = {};
  initIds: string[] = [];
  skillIds: string[] = [];
  firstSkillIds: string[] = [];
  passiveIds: string[] = [];
  battleSkillInfo: BattleMAInfoVo[] = [];
  type: BattleUnitType = BattleUnitType.MONSTER;
  fight = 0;
  angerSkillId = '';
  dartsInfos: DartsInfo[] = [];
  readonly initPoint = new Point2D();

  init(build: SHUnitInitData): void {
    this.modelId = build.modelId;
    this.baseId = build.baseId;
    this.weapon = build.weapon;
    this.unitCfg = SkillEditorConfig.ins.getUnitConfig(build.modelId);
    this.state.setState(0);
    this.attr = attrNumbers(build.values);
    this.initIds = [...(build.initIds ?? [])];
    this.skillIds = [...(build.skillIds ?? [])];
    this.firstSkillIds = [...(build.firstSkillIds ?? [])];
    this.passiveIds = [...(build.passiveIds ?? [])];
    this.battleSkillInfo = build.battleMaInfos ?? [];
    this.type = build.type;
    this.fight = build.fightScore || 0;
    this.angerSkillId = build.angerSkillId ?? '';
    this.dartsInfos = build.dartsInfos ?? [];
  }

  getReport(): UnitDataReport {
    return {
      modelId: this.modelId,
      baseId: this.baseId,
      weapon: this.weapon,
      state: this.state.state,
      attr: { ...this.attr },
      skillIds: [...this.skillIds],
      type: this.type,
      initPoint: [this.initPoint.x, this.initPoint.y],
      isBoss: this.type === BattleUnitType.MONSTER_BOSS,
      battleMAInfoVos: structuredCopy(this.battleSkillInfo),
    };
  }

  disposeObj(): void {
    this.state.disposeObj();
  }
}

function structuredCopy<T>(value: T): T {
  if (Array.isArray(value)) return value.map(structuredCopy) as T;
  if (value === null || typeof value !== 'object' || Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, structuredCopy(entry)])) as T;
}
