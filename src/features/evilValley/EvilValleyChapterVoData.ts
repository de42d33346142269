import { App } from '#framework/App';
import { Thresholds } from '#model/claim/Thresholds';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { TableRow } from '#tables/core/TableRow';
import { EvilValleyAchievementConfigLO } from '#tables/evilValley/EvilValleyAchievementConfigLO';
import { EvilValleyBlockConfigLO } from '#tables/evilValley/EvilValleyBlockConfigLO';
import type { EvilValleyChapterConfigLO } from '#tables/evilValley/EvilValleyChapterConfigLO';
import { EvilValleyBlockVoData } from './EvilValleyBlockVoData';
import { EvilValleyModule } from './EvilValleyModule';

const MAIN_LINE = 'MAIN_LINE';

interface UnlockLine {
  text: string;
  isMet: boolean;
  /** A star follows the text. */
  hasStar?: boolean;
}

/** A chapter, which players see as a difficulty. New login data bring new objects: views keep the id. */
export class EvilValleyChapterVoData {
  readonly blocks: EvilValleyBlockVoData[] = [];
  next: EvilValleyChapterVoData | undefined;
  /** What its stars earn. */
  readonly achievements = new Thresholds({
    rows: () => EvilValleyAchievementConfigLO.getMulti(['chapterId'], [this.id]),
    needOf: ({ starNum }) => starNum,
    value: () => this.star,
    drawn: () => EvilValleyModule.ins.loginInfo?.drawPersonIds,
  });

  constructor(
    readonly lo: TableRow<typeof EvilValleyChapterConfigLO>,
    readonly prev: EvilValleyChapterVoData | undefined,
  ) {
    if (prev) prev.next = this;
    for (const row of EvilValleyBlockConfigLO.getMulti(['chapter'], [lo.id])) {
      this.blocks.push(new EvilValleyBlockVoData(row, this, this.blocks.at(-1)));
    }
  }

  get id(): number {
    return this.lo.id;
  }

  get name(): string {
    return this.lo.names?.[0] ?? '';
  }

  get shortName(): string {
    return this.lo.names?.[1] ?? this.name;
  }

  get star(): number {
    return EvilValleyModule.ins.getChapterStar(this.id);
  }

  get totalStar(): number {
    return this.blocks.reduce((sum, block) => sum + block.totalStar, 0);
  }

  get isFullStar(): boolean {
    return this.star >= this.totalStar;
  }

  getBlockById(id: number): EvilValleyBlockVoData | undefined {
    return this.blocks.find((block) => block.id === id);
  }

  isAllPass(): boolean {
    return this.blocks.every((block) => block.pass);
  }

  isPrevPass(): boolean {
    return this.prev?.isAllPass() ?? true;
  }

  /** With `showTips` the player is told the first thing that is missing. */
  isUnlock(showTips = false): boolean {
    const mainLine = ConditionMgr.getConditionParser(MAIN_LINE);
    if (!mainLine?.checkCondition(this.lo.mainlineCondition, showTips)) return false;
    const missing = this.isPrevPass() ? this.missingStars : '通关上一章所有关卡后解锁';
    if (missing && showTips) App.tips.toast(missing);
    return !missing;
  }

  /** All conditions that open it. */
  getUnlockDesc(): UnlockLine[] {
    const { mainlineCondition, starNum } = this.lo;
    const mainLine = ConditionMgr.getConditionParser(MAIN_LINE);
    const lines: UnlockLine[] = [];
    if (mainLine) {
      const isMet = mainLine.checkCondition(mainlineCondition, false);
      lines.push({ text: mainLine.getConditionDesc(mainlineCondition), isMet });
    }
    if (starNum > 0) lines.push({ text: `前一章节总星数达到${starNum}`, isMet: !this.missingStars, hasStar: true });
    if (this.prev) lines.push({ text: '通关上一章所有关卡', isMet: this.isPrevPass() });
    return lines;
  }

  getPreviewRewards(): RewardRecord[] {
    const rows = EvilValleyAchievementConfigLO.getMulti(['chapterId'], [this.id]);
    return RewardModel.ins.mergeReward(rows.flatMap(({ rewards }) => rewards?.list ?? []));
  }

  private get missingStars(): string {
    const { starNum } = this.lo;
    return this.prev && this.prev.star < starNum ? `前一章节总星数达到${starNum}后解锁` : '';
  }
}
