import { BitOper } from '#framework/core/BitOper';
import type { PaperDoll } from '#ui/role/PaperDoll';
import type { BattleMAInfoVo, DartsInfo } from '../../sim/data/BattleInitInfo';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import { Point2D } from '../../sim/data/Point2D';
import type { SkillEditorUnitCfg } from '../../sim/data/SkillEditorConfig';
import { UnitState } from '../../sim/data/UnitState';

const HEAD_HEIGHT = 200;
const SLOWEST_RATE = 0.5;

/** The martial arts of a unit: by skill id, and in groups sorted by slot. */
export interface UnitArts {
  skillMap: Map<string, BattleMAInfoVo>;
  attackSkills: BattleMAInfoVo[];
  qingGong: BattleMAInfoVo[];
  neiGong: BattleMAInfoVo[];
}

/** The data of a unit for the presentation. */
export class BattleUnitData implements UnitArts {
  id = '';
  baseId: string | number | null = null;
  type: BattleUnitType = BattleUnitType.MONSTER;
  isAttacker = false;
  unitConfig: SkillEditorUnitCfg | null = null;
  readonly state = new BitOper();
  /** A copy of the simulation's attributes after the records played so far. */
  attr: Record<string, number> = {};
  readonly initPoint = new Point2D();
  /** True if the head bar is visible before the first hit. */
  isBoss = false;
  modelUrl = '';
  modelId: string | number | null = null;
  zhiWawa: PaperDoll | null = null;
  skillMap = new Map<string, BattleMAInfoVo>();
  attackSkills: BattleMAInfoVo[] = [];
  qingGong: BattleMAInfoVo[] = [];
  neiGong: BattleMAInfoVo[] = [];
  darts: DartsInfo[] = [];
  /** The number of buffs, or of layers of one buff, by the id of their effect. */
  readonly cornerMark = new Map<string, number>();
  /** The marks of buffs that end with all their layers at once. */
  private readonly layeredMarks = new Set<string>();
  isDodgeing = false;

  get isDie(): boolean {
    return this.state.has(UnitState.DEATH);
  }
  get isTeam(): boolean {
    return this.isAttacker;
  }
  /** The speed factor by the unit's haste. */
  get speedRate(): number {
    return Math.max(SLOWEST_RATE, 1 + (this.attr.HASTE ?? 0));
  }
  get currentHP(): number {
    return this.attr.HP ?? 0;
  }
  get totalHp(): number {
    return this.attr.HP_MAX ?? 0;
  }
  get currentMP(): number {
    return this.attr.MP ?? 0;
  }
  get totalMP(): number {
    return this.attr.MP_MAX ?? 0;
  }
  get anger(): number {
    return this.attr.ANGER ?? 0;
  }
  get totalAnger(): number {
    return this.attr.ANGER_MAX ?? 0;
  }
  get shield(): number {
    return this.attr.SHIELD ?? 0;
  }
  /** The shield bar uses the maximum HP as its scale. */
  get totalShield(): number {
    return this.totalHp;
  }
  get headHeight(): number {
    return this.unitConfig?.height ?? HEAD_HEIGHT;
  }

  getMaVo(skillId: string | number): BattleMAInfoVo | undefined {
    return this.skillMap.get(`${skillId}`);
  }

  setArts(arts: UnitArts): void {
    Object.assign(this, arts);
  }

  /** `layers`: the new total of a buff whose layers end together. Others are counted one by one. */
  addCornerMark(effectId: string, layers?: number): void {
    if (layers) this.layeredMarks.add(effectId);
    this.cornerMark.set(effectId, layers ?? (this.cornerMark.get(effectId) ?? 0) + 1);
  }

  removeCornerMark(effectId: string): void {
    const left = this.layeredMarks.has(effectId) ? 0 : (this.cornerMark.get(effectId) ?? 0) - 1;
    if (left > 0) this.cornerMark.set(effectId, left);
    else this.cornerMark.delete(effectId);
  }

  removeAllCornerMark(): void {
    this.cornerMark.clear();
  }

  /** Resets the data for another unit. */
  disposeObj(): void {
    Object.assign(this, new BattleUnitData());
  }
}
