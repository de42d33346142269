import type { AttrValue } from '#model/attribute/AttrValue';
import type { TableRow } from '#tables/core/TableRow';
import { MartialArtsMasteryConfigLO } from '#tables/martialArts/MartialArtsMasteryConfigLO';
import { MartialArtsResonanceConfigLO } from '#tables/martialArts/MartialArtsResonanceConfigLO';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { mergeSkillMaps, type SkillMap } from '../model/skillMaps';
import type { MartialArtsLoginInfo } from '../records';

export type MasteryRow = TableRow<typeof MartialArtsMasteryConfigLO>;
export type ResonanceRow = TableRow<typeof MartialArtsResonanceConfigLO>;

const MASTERY_PAGE = 5;

const typesOf = (all: readonly { type: string }[]) => [...new Set(all.map(({ type }) => type))];
const masteryRows = (type: string) => MartialArtsMasteryConfigLO.getMulti(['type'], [type]);
const resonanceRows = (type: string) => MartialArtsResonanceConfigLO.getMulti(['type'], [type]);

/** The half of the handbook that is about types: their mastery, and the resonance of deployed cards. */
export abstract class Masteries {
  private activeMasteries: readonly MasteryRow[] | undefined;
  private activeResonances: readonly ResonanceRow[] | undefined;

  protected abstract readonly loginInfo: MartialArtsLoginInfo;

  abstract deployedCount(type: string): number;

  masteryTypes(): string[] {
    return typesOf(MartialArtsMasteryConfigLO.getAll());
  }

  /** A type that has a cost names its mastery after the item that it costs. */
  masteryName(type: string): string {
    const typeLo = MartialArtsTypeConfigLO.get(type);
    return typeLo?.cost?.parser?.getName() ?? `${typeLo?.name ?? ''}造诣`;
  }

  mastery2Lv(type: string): number {
    return this.loginInfo.mastery2Lv[type] ?? 0;
  }

  mastery2Exp(type: string): number {
    return this.loginInfo.mastery2Exp[type] ?? 0;
  }

  masteryLo(type: string): MasteryRow | undefined {
    return masteryRows(type).find(({ level }) => level === this.mastery2Lv(type));
  }

  minMasteryLo(type: string): MasteryRow | undefined {
    return masteryRows(type)[0];
  }

  masteryNextLo(type: string): MasteryRow | undefined {
    return masteryRows(type).find(({ level }) => level > this.mastery2Lv(type));
  }

  checkUpgradMastery(type: string): boolean {
    return (this.masteryNextLo(type)?.needExp ?? Infinity) <= this.mastery2Exp(type);
  }

  checkIsLimitMastery(type: string): boolean {
    return !this.masteryNextLo(type);
  }

  /** The page that holds a level; empty for a level that the type doesn't have. */
  masteryLevelLos(type: string, level: number): readonly MasteryRow[] {
    const index = masteryRows(type).findIndex((each) => each.level === level);
    const first = index - (index % MASTERY_PAGE);
    return index < 0 ? [] : masteryRows(type).slice(first, first + MASTERY_PAGE);
  }

  masteryTotalAttrs(): AttrValue[] {
    return this.activateMasteryLos().flatMap(({ attrs }) => attrs ?? []);
  }

  masteryTotalSkillMap(): SkillMap {
    return mergeSkillMaps(this.activateMasteryLos().map(({ skillTag2Lv }) => skillTag2Lv));
  }

  /** Called when a level of mastery was activated. */
  masteryResetData(): void {
    this.activeMasteries = undefined;
    this.resonanceResetData();
  }

  resonanceTypes(): string[] {
    return typesOf(MartialArtsResonanceConfigLO.getAll());
  }

  /** The strongest row that the type's mastery allows, for each number of cards. */
  showResonanceLos(type: string): ResonanceRow[] {
    const best = new Map<number, ResonanceRow>();
    for (const each of resonanceRows(type)) {
      const isBetter = each.masteryLv > (best.get(each.num)?.masteryLv ?? -1);
      if (isBetter && each.masteryLv <= this.mastery2Lv(type)) best.set(each.num, each);
    }
    return [...best.values()].sort((a, b) => a.num - b.num);
  }

  /** All numbers that are reached count at once. */
  activateResonanceLos(): readonly ResonanceRow[] {
    this.activeResonances ??= this.resonanceTypes().flatMap((type) => {
      const count = this.deployedCount(type);
      return count > 0 ? this.showResonanceLos(type).filter(({ num }) => num <= count) : [];
    });
    return this.activeResonances;
  }

  /** What the type's mastery opens next. */
  nextActivateResonanceLo(type: string): ResonanceRow | undefined {
    return resonanceRows(type)
      .filter(({ masteryLv }) => masteryLv > this.mastery2Lv(type))
      .sort((a, b) => a.masteryLv - b.masteryLv || b.num - a.num)[0];
  }

  /** The active resonance that takes the most cards. */
  showResonanceLo(): ResonanceRow | undefined {
    return [...this.activateResonanceLos()].sort((a, b) => b.num - a.num)[0];
  }

  resonanceAttrs(): AttrValue[] {
    return this.activateResonanceLos().flatMap(({ attrs }) => attrs ?? []);
  }

  resonancTotalSkillMap(): SkillMap {
    return mergeSkillMaps(this.activateResonanceLos().map(({ skillTags2Lv }) => skillTags2Lv));
  }

  /** Called when the slots have changed. */
  resonanceResetData(): void {
    this.activeResonances = undefined;
  }

  private activateMasteryLos(): readonly MasteryRow[] {
    this.activeMasteries ??= MartialArtsMasteryConfigLO.getAll().filter(
      ({ type, level }) => level <= this.mastery2Lv(type),
    );
    return this.activeMasteries;
  }
}
