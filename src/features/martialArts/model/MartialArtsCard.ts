import type { AttrValue } from '#model/attribute/AttrValue';
import { starQualityOf } from '#model/quality/starQualityOf';
import { skillText } from '#model/tips/skillText';
import { artsStarLo, growthRateAttrs, upStageAttrs, upStarAttrs } from './cardAttrs';
import { MartialArtsConfig } from './rows/MartialArtsConfig';
import { MartialArtsFeatureConfig } from './rows/MartialArtsFeatureConfig';
import type { MartialArtsStarConfig } from './rows/MartialArtsStarConfig';
import type { QualityRow, SkillRow, TypeRow } from './rows/rowTypes';
import { mergeSkillMaps, type SkillMap, skillRows } from './skillMaps';

/** What follows from kind, star, stage and level alone: the same for an owned card and for a preview. */
export abstract class MartialArtsCard {
  abstract readonly baseId: number;
  abstract readonly star: number;
  abstract readonly stage: number;
  abstract readonly level: number;

  /** The level by which its attributes grow. */
  get effectiveLevel(): number {
    return this.level;
  }

  get baseLo(): MartialArtsConfig {
    const row = MartialArtsConfig.get(this.baseId);
    if (!row) throw new Error(`MartialArtsConfigLO has no row ${this.baseId}`);
    return row;
  }

  get starLo(): MartialArtsStarConfig | undefined {
    return artsStarLo(this.baseId, this.star);
  }

  get qualityLo(): QualityRow | undefined {
    return starQualityOf(this.baseId, this.star);
  }

  get type(): string {
    return this.baseLo.type;
  }

  get battleType(): string {
    return this.baseLo.battleType;
  }

  get typeLo(): TypeRow | undefined {
    return this.baseLo.typeLo;
  }

  get battleTypeLo(): TypeRow | undefined {
    return this.baseLo.battleTypeLo;
  }

  get typeUrl(): string {
    return this.typeLo?.minIcon ?? '';
  }

  featureLos(): readonly MartialArtsFeatureConfig[] {
    return MartialArtsFeatureConfig.getMulti(['baseId'], [this.baseId]);
  }

  /** The features that stars alone bring. */
  specialFeatureLos(): MartialArtsFeatureConfig[] {
    return this.featureLos().filter((row) => !row.needStage);
  }

  featureIsActivate(featureId: number): boolean {
    return this.activeFeatureLos().some(({ id }) => id === featureId);
  }

  /** What a higher star or the next stage brings. */
  nextActivateFeatureLo(byStar: boolean): MartialArtsFeatureConfig | undefined {
    return this.featureLos().find((row) => (byStar ? row.needStar > this.star : row.needStage === this.stage + 1));
  }

  /** What the present star or stage has brought. */
  curActivateFeatureLo(byStar: boolean): MartialArtsFeatureConfig | undefined {
    return this.activeFeatureLos().find((row) => (byStar ? row.needStar === this.star : row.needStage === this.stage));
  }

  featureAttrs(stage = this.stage): AttrValue[] {
    return this.activeFeatureLos(stage).flatMap((row) => row.actualFixedValues);
  }

  /** The attributes of the card itself, without anything that it wears; on request at another level or stage. */
  getPersonAttr(level = this.effectiveLevel, stage = this.stage): AttrValue[] {
    const { baseId, star } = this;
    return [
      ...upStarAttrs(baseId, star),
      ...growthRateAttrs(baseId, star, level),
      ...upStageAttrs(stage),
      ...this.featureAttrs(stage),
    ];
  }

  showSkillLos(): SkillRow[] {
    return skillRows(this.ownSkillMap());
  }

  showSkillDesc(): string {
    return this.showSkillLos().map(skillText).join('\n');
  }

  protected ownSkillMap(): SkillMap {
    return mergeSkillMaps([this.baseLo, ...this.activeFeatureLos()].map((row) => row.skillTag2Lv));
  }

  private activeFeatureLos(stage = this.stage): MartialArtsFeatureConfig[] {
    return this.featureLos().filter((row) => row.needStage <= stage && row.needStar <= this.star);
  }
}
