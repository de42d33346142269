import { PetDungeonEventConfigLO } from '#tables/petDungeon/PetDungeonEventConfigLO';
import type { EventId, PetDungeonEventType } from '../PetDungeonEventType';
import type { PastEvent } from '../records';
import { type LogLine, linesOf, textOfEvent } from '../run/eventTexts';
import type { PetDungeonEventUpDataMgr } from '../run/PetDungeonEventUpDataMgr';

/** An event of the run: the pet goes towards it or deals with it. It is over when the run has another one, or none. */
export abstract class PetDungeonAbstract {
  abstract readonly eventType: PetDungeonEventType;
  /** A choice of buffs is a part of the event itself. */
  readonly offersBuffs: boolean = false;
  /** True while the event waits for a tap on its button. */
  isShowBtn = false;
  readonly day: number;
  /** The event's place in the day; below 0 for events that belong to none. */
  readonly index: number;
  private isReached = false;
  private hasTold = false;

  constructor(
    protected readonly run: PetDungeonEventUpDataMgr,
    readonly eventId: EventId,
    index = run.info.eventIndex,
  ) {
    this.day = run.info.days;
    this.index = index;
  }

  get eventLo() {
    return PetDungeonEventConfigLO.get(this.eventId);
  }

  /** Names its marker on the map. */
  eventUiIndex(): string {
    return `${this.day}_${this.index}`;
  }

  /** To be asked after every wait: the run may have gone on, or begun anew. */
  get isCurrent(): boolean {
    return this.run.currentEvent === this;
  }

  /** The pet has come to it, perhaps not for the first time. */
  start(): void {
    this.isReached = true;
    this.onReached();
  }

  /** Offers a step again that was refused or got lost. */
  retry(): void {
    if (this.isReached && !this.isShowBtn) this.onReached();
  }

  protected abstract onReached(): void;

  protected get text(): string[] {
    return textOfEvent(this.eventId);
  }

  /** The first event begins the day in the log. */
  protected linesOf(contents: readonly string[]): LogLine[] {
    return linesOf(contents, this.index === 0 ? this.day : undefined);
  }

  /** Writes the opening into the log, once. A text of one line has no opening. */
  protected createCommonTextRecord(lines: readonly string[]): void {
    if (!this.hasTold && this.text.length > 1) this.run.updateEventRecord(this.linesOf(lines));
    this.hasTold = true;
  }

  protected outcome(gains: Omit<PastEvent, 'eventId' | 'days'> = {}): PastEvent {
    return { eventId: Number(this.eventId), days: this.day, ...gains };
  }
}
