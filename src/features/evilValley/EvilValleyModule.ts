import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { withIds } from '#framework/tally';
import { UiId } from '#framework/UiId';
import { Thresholds } from '#model/claim/Thresholds';
import { keepRedPoints } from '#model/keepRedPoints';
import { PlayerModule } from '#model/player/PlayerModule';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { VitalityModule } from '#model/vitality/VitalityModule';
import { EvilValleyModuleIdx } from '#net/protocol/EvilValleyModuleIdx';
import { EvilValleyChapterConfigLO } from '#tables/evilValley/EvilValleyChapterConfigLO';
import { EvilValleyGlobalConfigLO } from '#tables/evilValley/EvilValleyGlobalConfigLO';
import { EvilValleyValueConfigLO } from '#tables/evilValley/EvilValleyValueConfigLO';
import type { EvilValleyBlockVoData } from './EvilValleyBlockVoData';
import { EvilValleyChapterVoData } from './EvilValleyChapterVoData';
import { EvilValleyMsg } from './EvilValleyMsg';
import type { EvilValleyInfo, EvilValleyVerdict } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    EvilValleyModule: EvilValleyModule;
  }
}

/** The evil valley: chapters of enemies, the stars that were won against them, and what the stars earn. */
@MVCRegister('EvilValleyModule')
export class EvilValleyModule extends BaseModule {
  declare static readonly ins: EvilValleyModule;
  static override readonly moduleId = EvilValleyModuleIdx.MODULE;

  /** Absent while the server doesn't know the mode. */
  loginInfo: EvilValleyInfo | undefined;
  /** The chapter that its view shows; 0 before it was opened. */
  private shownChapterId = 0;
  /** The fight power at the last defeat, until the next victory. */
  private weakness = 0;
  private chapters: EvilValleyChapterVoData[] = [];
  /** What the whole server earns by its best player's stars. */
  readonly serverAchievements = new Thresholds({
    rows: () => EvilValleyGlobalConfigLO.getAll(),
    needOf: ({ id }) => id,
    value: () => this.loginInfo?.maxStarNum,
    drawn: () => this.loginInfo?.drawGlobalIds,
  });

  override onInit(info?: EvilValleyInfo): void {
    this.loginInfo = info;
    this.chapters = [];
    if (!info) return;
    for (const row of EvilValleyChapterConfigLO.getAll()) {
      this.chapters.push(new EvilValleyChapterVoData(row, this.chapters.at(-1)));
    }
  }

  override onEnterGame(): void {
    keepRedPoints(UiId.EVILVALLEY, [this, VitalityModule.ins], {
      [RedPointId.EVILVALLEY_RANK]: () => !!this.loginInfo && this.serverAchievements.due.length > 0,
      [RedPointId.EVILVALLEY_DIFF]: () => this.chapters.some(({ achievements }) => achievements.due.length > 0),
      [RedPointId.EVILVALLEY_CHAPTER]: () => !!this.getChapter(this.shownChapterId)?.achievements.due.length,
      [RedPointId.EVILVALLEY_FULL]: () =>
        !!this.loginInfo && VitalityModule.ins.GetVitality(EvilValleyValueConfigLO.VITALITY_ID ?? 0)?.isLimit,
    });
  }

  /** Whether a battle may be won: not before the player is stronger than at the last defeat, which has cost stamina. */
  get isWorthTrying(): boolean {
    return PlayerModule.ins.vo.fight > this.weakness;
  }

  getChapterList(): readonly EvilValleyChapterVoData[] {
    return this.chapters;
  }

  getChapter(id: number): EvilValleyChapterVoData | undefined {
    return this.chapters.find((chapter) => chapter.id === id);
  }

  getBlock(id: number): EvilValleyBlockVoData | undefined {
    for (const chapter of this.chapters) {
      const block = chapter.getBlockById(id);
      if (block) return block;
    }
    return undefined;
  }

  /** The last one that is open, or else the first. */
  getRecentChapter(): EvilValleyChapterVoData | undefined {
    return this.chapters.filter((chapter) => chapter.isUnlock()).at(-1) ?? this.chapters[0];
  }

  /** The red point of the mode is that of the chapter that the player looks at. */
  set shownChapter(id: number) {
    if (id === this.shownChapterId) return;
    this.shownChapterId = id;
    this.updateModel(EvilValleyMsg.SHOWN_CHAPTER);
  }

  getChapterStar(id: number): number {
    return this.loginInfo?.chapterStarNumMap?.[id] ?? 0;
  }

  getBlockStar(id: number): number {
    return this.loginInfo?.blockStarNumMap?.[id] ?? 0;
  }

  /** The star conditions that were met. */
  getBlockConditionList(blockId: number): readonly number[] {
    return this.loginInfo?.blockConditionMap?.[blockId] ?? [];
  }

  onAttack(battleInitInfo: BattleInitInfo, blockId: number): void {
    BattleRoomMgr.ins.enter(battleInitInfo, (isWin, verdict: EvilValleyVerdict | null | undefined, isUnjudged) =>
      // When the verdict is late, only the star for the victory is known.
      this.battleFinish(blockId, !!isWin, isUnjudged ? {} : { starNum: 1, ...verdict }),
    );
  }

  /** After any battle in a completed chapter the way goes on to the next one. */
  battleFinish(blockId: number, isWin: boolean, { starNum = 0, passConditionIds = [] }: EvilValleyVerdict): void {
    const { loginInfo } = this;
    const chapter = this.getBlock(blockId)?.chapter;
    this.weakness = isWin ? 0 : PlayerModule.ins.vo.fight;
    if (!loginInfo || !chapter) return;
    if (isWin) this.updateStars(blockId, starNum);
    loginInfo.blockConditionMap ??= {};
    const met = [...this.getBlockConditionList(blockId), ...passConditionIds];
    loginInfo.blockConditionMap[blockId] = [...new Set(met)];
    if (chapter.isAllPass() && chapter.next?.isUnlock()) this.updateModel(EvilValleyMsg.CHANGE_CHAPTER, chapter.id);
    this.updateModel(EvilValleyMsg.CHALLENGE_FINISH);
  }

  /** Stars never fall. */
  updateStars(blockId: number, stars: number): void {
    const { loginInfo } = this;
    const chapter = this.getBlock(blockId)?.chapter;
    const gained = stars - this.getBlockStar(blockId);
    if (!loginInfo || !chapter || gained <= 0) return;
    loginInfo.chapterStarNumMap = {
      ...loginInfo.chapterStarNumMap,
      [chapter.id]: this.getChapterStar(chapter.id) + gained,
    };
    loginInfo.blockStarNumMap = { ...loginInfo.blockStarNumMap, [blockId]: stars };
  }

  onSweep(rewards: readonly RewardRecord[]): void {
    RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    this.updateModel(EvilValleyMsg.EVILVALLEY_SWEEP);
  }

  onDrawPersonAchievement(rewards: readonly RewardRecord[], ids: readonly number[]): void {
    if (this.loginInfo) this.loginInfo.drawPersonIds = withIds(this.loginInfo.drawPersonIds, ...ids);
    this.onDrawn(rewards);
  }

  onDrawServerAchievement(rewards: readonly RewardRecord[], ids: readonly number[]): void {
    if (this.loginInfo) this.loginInfo.drawGlobalIds = withIds(this.loginInfo.drawGlobalIds, ...ids);
    this.onDrawn(rewards);
  }

  onPushMaxStarNumChange(maxStarNum: number): void {
    if (this.loginInfo) this.loginInfo.maxStarNum = maxStarNum;
    this.updateModel(EvilValleyMsg.MAX_STAR);
  }

  private onDrawn(rewards: readonly RewardRecord[]): void {
    RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    this.updateModel(EvilValleyMsg.GET_ACHIEVE);
  }
}
