import { SingletonM } from '#framework/decorators';
import { MainUIMgr } from '#framework/MainUIMgr';
import { activitiesOf } from '../opening/activities';

/** What a feature tells of its card. What it leaves out is as with the card of an activity. */
export interface CardSource {
  /** Server milliseconds. */
  getEndTime?(): number;
  isOpen?(): boolean;
  /** The line of time; "$1" stands for what is left until the end. */
  getTemplate?(): string | undefined;
}

/** Whether a card of the swiper is shown, and what it counts down to. */
@SingletonM
export class MainSwiperTimeHelper {
  declare static readonly ins: MainSwiperTimeHelper;

  private readonly sources = new Map<string, CardSource>();

  reg(uiId: string, source: CardSource): void {
    this.sources.set(uiId, source);
  }

  /** -1 when there is no end. */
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
