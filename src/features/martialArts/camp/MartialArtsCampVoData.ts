import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { skillText } from '#model/tips/skillText';
import { MartialArtsCampBaseConfigLO } from '#tables/martialArts/MartialArtsCampBaseConfigLO';
import { MartialArtsCampLevelConfigLO } from '#tables/martialArts/MartialArtsCampLevelConfigLO';
import { MartialArtsCampRollbackConfigLO } from '#tables/martialArts/MartialArtsCampRollbackConfigLO';
import type { CardCost } from '../growth/materials/cardCosts';
import { checkMarCostIsEnough } from '../growth/materials/materialSearch';
import { ReplacementItems } from '../growth/materials/ReplacementItems';
import { UpStarCostSelection } from '../growth/materials/UpStarCostSelection';
import { cardRewards } from '../model/cardAttrs';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { MartialArtsCampConfig } from '../model/rows/MartialArtsCampConfig';
import { campLevelLo } from '../model/rows/MartialArtsConfig';
import type { CampLevelRow } from '../model/rows/rowTypes';
import { mergeSkillMaps, skillRows } from '../model/skillMaps';
import { type CampAttrRow, campAttrRow, campAttrRows, shownValues } from './campRows';

const NO_LEVEL = -1;

/**
 * The rules of a card's camp. Attributes and camp climb in step: each attribute rises to the camp's next level, and
 * then the camp does. Its first level is the choice of it.
 */
export class MartialArtsCampVoData {
  constructor(readonly vo: MartialArtsVoData) {}

  get marBaseLo() {
    return MartialArtsCampBaseConfigLO.get(this.vo.baseId);
  }

  /** The camp that it has chosen, or else the one of its kind. */
  get baseLo(): MartialArtsCampConfig | undefined {
    return (
      MartialArtsCampConfig.get(this.vo.campInfo?.baseId ?? 0) ??
      MartialArtsCampConfig.get(this.marBaseLo?.campBaseId ?? 0)
    );
  }

  get baseId(): number {
    return this.baseLo?.id ?? 0;
  }

  get campAttrIds(): readonly number[] {
    return this.baseLo?.campAttrIds ?? [];
  }

  /** −1 before the choice. */
  get level(): number {
    return this.vo.campInfo?.level || NO_LEVEL;
  }

  get levelLos(): readonly CampLevelRow[] {
    return MartialArtsCampLevelConfigLO.getMulti(['baseId'], [this.baseId]);
  }

  /** −1 for an attribute that has not been raised yet. */
  campAttrLv(attributeId: number): number {
    return this.vo.campInfo?.campAttrInfoMap?.[attributeId] || NO_LEVEL;
  }

  campLvLo(): CampLevelRow | undefined {
    return campLevelLo(this.baseId, this.level);
  }

  nextCampLvLo(): CampLevelRow | undefined {
    return this.levelLos.find(({ level }) => level > this.level);
  }

  isShowCamp(): boolean {
    const kind = this.marBaseLo;
    return (
      !!kind && !!this.baseLo && this.vo.star >= kind.openStar && ConditionMgr.checkCondition(kind.campConditionId)
    );
  }

  isNeverCamp(): boolean {
    return !this.vo.campInfo || this.attrLos().length === 0;
  }

  isLvLimit(): boolean {
    return !this.nextCampLvLo();
  }

  isCanUpgrad(): boolean {
    return !this.isLvLimit() && !this.campAttrIds.some((id) => this.isAttrCanUpgrad(id));
  }

  isAttrCanUpgrad(attributeId: number): boolean {
    return this.campAttrLv(attributeId) < (this.nextCampLvLo()?.level ?? NO_LEVEL);
  }

  /** The next level once it is within reach, else the present one or the first. */
  campShowLvLo(): CampLevelRow | undefined {
    return (!this.isCanUpgrad() && this.campLvLo()) || this.nextCampLvLo();
  }

  /** The step that can be bought, or else the level that the attribute has. */
  campShowAttrLo(attributeId: number): CampAttrRow | undefined {
    const level = this.campAttrLv(attributeId);
    const isRising = level === NO_LEVEL || this.isAttrCanUpgrad(attributeId);
    return isRising ? campAttrRows(attributeId).find((each) => each.level > level) : campAttrRow(attributeId, level);
  }

  activeMaCost(lo: CampAttrRow | undefined): CardCost[] {
    return (lo?.activeMaCost ?? []).map(({ self, star, count, baseId, type }) =>
      self ? { baseId: this.vo.baseId, type: '', star, count } : { baseId, type, star, count },
    );
  }

  skillDesc(lo: CampLevelRow | undefined): string {
    const skills = skillRows(mergeSkillMaps([lo?.skillTag2Lv]));
    return lo && skills.length > 0 ? `${skills.at(-1)?.name}(Lv.${lo.level})：${skills.map(skillText).join('\n')}` : '';
  }

  rollbackLo() {
    return this.campLvLo() && MartialArtsCampRollbackConfigLO.get(this.level);
  }

  isCanBack(): boolean {
    return !!this.rollbackLo();
  }

  /** A preview: the server's reply has what is really refunded. */
  backRewards(): readonly RewardRecord[] {
    const steps = this.campAttrIds.flatMap((id) =>
      campAttrRows(id).filter(({ level }) => level <= this.campAttrLv(id)),
    );
    const levels = this.levelLos.filter(({ level }) => level <= this.level);
    return RewardModel.ins.mergeReward([
      ...steps.flatMap((step) => [...this.cardRefund(step), ...(step.costItems?.list ?? [])]),
      ...levels.flatMap(({ costItems }) => costItems?.list ?? []),
    ]);
  }

  totalAttrs(): AttrValue[] {
    return this.reachedLos().flatMap(({ fixedValues }) => fixedValues ?? []);
  }

  /** Shares of the card's own attributes. */
  totalRateAttrs(): AttrValue[] {
    return this.reachedLos().flatMap(({ fixedValuesRate }) => fixedValuesRate ?? []);
  }

  /** Every attribute that the camp can ever give, with what it gives of it now. */
  attrsDetail(): AttrValue[] {
    const top = this.levelLos.at(-1)?.level ?? NO_LEVEL;
    const possible = [...this.campAttrIds.map((id) => campAttrRow(id, top)), ...this.levelLos].flatMap(shownValues);
    return AttributeMgr.ins.mergeFixedValues([
      ...this.reachedLos().flatMap(shownValues),
      ...possible.map(({ type }) => ({ type, value: 0 })),
    ]);
  }

  /** The attribute can be raised without touching the lineup. */
  attrUpgradRed(attributeId: number): boolean {
    const step = this.isAttrCanUpgrad(attributeId) && this.campShowAttrLo(attributeId);
    if (!step || step.costItems?.isEnough() === false) return false;
    return checkMarCostIsEnough(this.activeMaCost(step), new UpStarCostSelection([this.vo.onlyId]), true);
  }

  upgradRed(): boolean {
    return this.isCanUpgrad() && this.nextCampLvLo()?.costItems?.isEnough() !== false;
  }

  redPoint(): boolean {
    return this.isShowCamp() && (this.upgradRed() || this.campAttrIds.some((id) => this.attrUpgradRed(id)));
  }

  private attrLos(): CampAttrRow[] {
    return this.campAttrIds.flatMap((id) => campAttrRow(id, this.campAttrLv(id)) ?? []);
  }

  private reachedLos(): (CampAttrRow | CampLevelRow)[] {
    if (!this.vo.campInfo?.campAttrInfoMap) return [];
    const level = this.campLvLo();
    return level ? [...this.attrLos(), level] : this.attrLos();
  }

  /** Cards of its own kind come back as cards, all others as items that stand in for them. */
  private cardRefund({ activeMaCost }: CampAttrRow): RewardRecord[] {
    return (activeMaCost ?? []).flatMap(({ self, star, type, count }) =>
      self ? cardRewards(this.vo.baseId, star, count) : ReplacementItems.ins.rewardsFor(star, type, count),
    );
  }
}
