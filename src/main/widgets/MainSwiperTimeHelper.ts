import { SingletonM } from '#framework/decorators';
import { MainUIMgr } from '#framework/MainUIMgr';
import { activitiesOf } from '../opening/activities';

/** What a feature says about its card. Anything left out is as for an activity's card. */
export interface CardSource {
  /** Server milliseconds. */
  getEndTime?(): number;
  isOpen?(): boolean;
  /** The text with the time. "$1" stands for the time until the end. */
  getTemplate?(): string | undefined;
}

/** Says whether a card of the swiper is shown, and what it counts down to. */
@SingletonM
export class MainSwiperTimeHelper {
  declare static readonly ins: MainSwiperTimeHelper;

  private readonly sources = new Map<string, CardSource>();

  reg(uiId: string, source: CardSource): void {
    this.sources.set(uiId, source);
  }

  /** Server milliseconds; -1 when there is no end. */
  getEndTime(uiId: string): number {
    return this.sources.get(uiId)?.getEndTime?.() ?? activitiesOf(uiId)[0]?.endTime ?? -1;
  }

  isOpen(uiId: string): boolean {
    return this.sources.get(uiId)?.isOpen?.() ?? MainUIMgr.ins.checkFun(uiId);
  }

  getTemplate(uiId: string): string {
    const source = this.sources.get(uiId);
    return source?.getTemplate ? (source.getTemplate() ?? '') : '$1';
  }
}
