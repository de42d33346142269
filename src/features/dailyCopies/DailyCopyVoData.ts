import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import { App } from '#framework/App';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import type { TableRow } from '#tables/core/TableRow';
import { DailySingleChapterLO } from '#tables/dailyCopies/DailySingleChapterLO';
import type { DailySingleTimesConfigLO } from '#tables/dailyCopies/DailySingleTimesConfigLO';
import type { Chapter } from './chapters';
import type { DailySingleModule } from './DailySingleModule';

/** One kind of daily copies: a chain of chapters, of which the highest cleared one can be swept. */
export class DailyCopyVoData {
  readonly levelList: readonly Chapter[];

  constructor(
    private readonly model: DailySingleModule,
    readonly lo: TableRow<typeof DailySingleTimesConfigLO>,
  ) {
    this.levelList = DailySingleChapterLO.getMulti(['type'], [lo.id]);
  }

  get isUnlock(): boolean {
    return ConditionMgr.checkCondition(this.lo.conditionId);
  }

  /** The chapter to be cleared next; nothing when all are. */
  get next(): Chapter | undefined {
    return this.levelList.find(
      ({ id, preChapter }) => !this.model.isPass(id) && (!preChapter || this.model.isPass(preChapter)),
    );
  }

  getSweepChapter(): Chapter | undefined {
    for (let place = this.levelList.length - 1; place >= 0; place--) {
      const chapter = this.levelList[place];
      if (chapter && this.model.isPass(chapter.id)) return chapter;
    }
    return undefined;
  }

  /** Whether the player can pay for the chapter, and may enter it. */
  checkEnter({ levelLimit }: Chapter, showTips = true): boolean {
    if (!this.lo.attackCost?.isEnough(showTips)) return false;
    if (levelLimit <= PlayerModule.ins.level) return true;
    if (showTips) App.tips.toast('等级不足，无法挑战！');
    return false;
  }

  checkRed(): boolean {
    const videos = AdvertisementModule.ins;
    return this.isUnlock && !!this.getSweepChapter() && videos.checkOpen() && videos.residueAdTimes(this.lo.adType) > 0;
  }

  getDesc(): string {
    return `今日剩余扫荡次数：${this.model.getRemainTimes()}次`;
  }
}
