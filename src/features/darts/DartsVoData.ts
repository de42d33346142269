import { App } from '#framework/App';
import { CostSO } from '#model/reward/CostSO';
import { RewardType } from '#model/reward/RewardType';
import { DartsHelper } from './DartsHelper';
import { DartsModule } from './DartsModule';
import type { DartsVo } from './records';
import { type DartsRow, type LevelRow, levelRowAt, levelRowsOf, type SkillRow } from './rows';

interface AtLevel {
  levelLo: LevelRow | undefined;
  levelCost: CostSO;
  skillLo: SkillRow | undefined;
}

/** One owned hidden weapon. */
export class DartsVoData {
  private atLevel: AtLevel | undefined;

  private constructor(
    private vo: DartsVo,
    readonly lo: DartsRow,
  ) {}

  static CreateVo(vo: DartsVo, lo: DartsRow): DartsVoData {
    return new DartsVoData({ ...vo }, lo);
  }

  get code(): number {
    return this.vo.baseId;
  }

  get level(): number {
    return this.vo.level;
  }

  get presetId(): number {
    return this.vo.presetId || this.lo.defaultPreset;
  }

  /** The last row also serves levels above it. */
  get levelLo(): LevelRow | undefined {
    return this.derived.levelLo;
  }

  get levelCost(): CostSO {
    return this.derived.levelCost;
  }

  get skillLo(): SkillRow | undefined {
    return this.derived.skillLo;
  }

  get fragments(): number {
    return DartsModule.ins.GetDartsFragmentAmount(this.code);
  }

  setDartsVo(vo: DartsVo): void {
    if (!vo.baseId) return;
    this.vo = { ...vo };
    this.atLevel = undefined;
  }

  IsMaxLevel(): boolean {
    return !levelRowAt(this.code, this.level + 1);
  }

  IsCanUpgrade(showTips = false): boolean {
    if (!this.IsMaxLevel()) return this.levelCost.isEnough(showTips);
    if (showTips) App.tips.toast('已达最大等级');
    return false;
  }

  /** How many levels its fragments buy now. */
  GetCanUpgradeLevel(): number {
    let left = this.fragments;
    let count = 0;
    for (const { level, costNum } of levelRowsOf(this.code).slice(0, -1)) {
      if (level < this.level) continue;
      left -= costNum;
      if (left < 0) break;
      count++;
    }
    return count;
  }

  GetOnceUpgradeLevel(): number {
    return Math.min(1, this.GetCanUpgradeLevel());
  }

  OnLevelUp(levels: number): void {
    this.vo.level += levels;
    this.atLevel = undefined;
  }

  OnSetPresetId(presetId: number): void {
    this.vo.presetId = presetId;
  }

  private get derived(): AtLevel {
    if (this.atLevel) return this.atLevel;
    const { code, level } = this;
    const last = levelRowsOf(code).at(-1);
    const levelLo = last && level >= last.level ? last : levelRowAt(code, level);
    const levelCost = new CostSO({ type: RewardType.DARTS_FRAGMENT.name, code, amount: levelLo?.costNum ?? 1 });
    this.atLevel = { levelLo, levelCost, skillLo: DartsHelper.getSkill(levelLo?.skillTargetLevel) };
    return this.atLevel;
  }
}
