import { BitOper } from '#framework/core/BitOper';
import type { PaperDoll } from '#ui/role/PaperDoll';
import type { BattleMAInfoVo, DartsInfo } from '../../sim/data/BattleInitInfo';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import { Point2D } from '../../sim/data/Point2D';
import type { SkillEditorUnitCfg } from '../../sim/data/SkillEditorConfig';
import { UnitState } from '../../sim/data/UnitState';

const HEAD_HEIGHT = 200;
const SLOWEST_RATE = 0.5;

/** The martial arts of a unit: by the id of their skill, and in groups that are sorted by slot. */
export interface UnitArts {
  skillMap: Map<string, BattleMAInfoVo>;
  attackSkills: BattleMAInfoVo[];
  qingGong: BattleMAInfoVo[];
  neiGong: BattleMAInfoVo[];
}

/** What the presentation knows of a unit. */
export class BattleUnitData implements UnitArts {
  id = '';
  baseId: string | number | null = null;
  type: BattleUnitType = BattleUnitType.MONSTER;
  isAttacker = false;
  unitConfig: SkillEditorUnitCfg | null = null;
  readonly state = new BitOper();
  /** Mirrors the simulation's attributes, as far as the records have been played. */
  attr: Record<string, number> = {};
  readonly initPoint = new Point2D();
  /** Its head bar is seen before it has been hit. */
  isBoss = false;
  modelUrl = '';
  modelId: string | number | null = null;
  zhiWawa: PaperDoll | null = null;
  skillMap = new Map<string, BattleMAInfoVo>();
  attackSkills: BattleMAInfoVo[] = [];
  qingGong: BattleMAInfoVo[] = [];
  neiGong: BattleMAInfoVo[] = [];
  darts: DartsInfo[] = [];
  /** How many buffs it has, by the id of their effect. */
  readonly cornerMark = new Map<string, number>();
  isDodgeing = false;

  get isDie(): boolean {
    return this.state.has(UnitState.DEATH);
  }
  get isTeam(): boolean {
    return this.isAttacker;
  }
  /** How much faster its haste makes it act. */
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
  /** A shield is measured against the life that it covers. */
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

  addCornerMark(effectId: string): void {
    this.cornerMark.set(effectId, (this.cornerMark.get(effectId) ?? 0) + 1);
  }

  removeCornerMark(effectId: string): void {
    const left = (this.cornerMark.get(effectId) ?? 0) - 1;
    if (left > 0) this.cornerMark.set(effectId, left);
    else this.cornerMark.delete(effectId);
  }

  removeAllCornerMark(): void {
    this.cornerMark.clear();
  }

  /** As new, for another unit. */
  disposeObj(): void {
    Object.assign(this, new BattleUnitData());
  }
}
