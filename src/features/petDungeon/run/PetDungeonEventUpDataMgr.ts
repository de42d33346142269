import type { RewardRecord } from '#model/reward/RewardRecord';
import { PetDungeonEventConfigLO } from '#tables/petDungeon/PetDungeonEventConfigLO';
import { PetDungeonExpConfigLO } from '#tables/petDungeon/PetDungeonExpConfigLO';
import { PetDungeonLvConfigLO } from '#tables/petDungeon/PetDungeonLvConfigLO';
import { createEventManager } from '../events/createEventManager';
import type { PetDungeonAbstract } from '../events/PetDungeonAbstract';
import { daysOf } from '../levels';
import { type EventId, PetDungeonEventType as Type } from '../PetDungeonEventType';
import type { PetDungeonModule } from '../PetDungeonModule';
import { PetDungeonMsg } from '../PetDungeonMsg';
import { PetDungeonNetCmd } from '../PetDungeonNetCmd';
import type { Gains, Life, MetEvent, PastEvent } from '../records';
import { creatRecords, type LogLine, linesOf, textOf } from './eventTexts';
import { newRun } from './newRun';
import { PetDungeonDataMgr } from './PetDungeonDataMgr';

export enum RunStatus {
  UNDER_WAY,
  /** The pet has died before the last day was over. */
  DEAD,
  BOSS_AHEAD,
  KILLED_BY_BOSS,
  /** The boss is beaten, or the pet has died in the very last event. */
  OVER,
}

/** The run through a level: where it stands, what has changed it, and its log. */
export class PetDungeonEventUpDataMgr {
  readonly values: PetDungeonDataMgr;
  /** What the pet goes towards or deals with; nothing between two events. */
  currentEvent: PetDungeonAbstract | undefined;
  eventRecord: LogLine[] = [];

  constructor(private readonly model: PetDungeonModule) {
    this.values = new PetDungeonDataMgr(model);
  }

  get info() {
    return this.model.info;
  }

  // Where it stands

  get isAlive(): boolean {
    return this.info.curHp > 0;
  }

  checkLevelStatus(): RunStatus {
    if (!this.isComplete) return this.isAlive ? RunStatus.UNDER_WAY : RunStatus.DEAD;
    if (!this.info.monsterId) return RunStatus.OVER;
    return this.isAlive ? RunStatus.BOSS_AHEAD : RunStatus.KILLED_BY_BOSS;
  }

  /** The pet has died, or nothing is left to be done. So it is before the first run, too. */
  get isOver(): boolean {
    return this.checkLevelStatus() !== RunStatus.UNDER_WAY && this.checkLevelStatus() !== RunStatus.BOSS_AHEAD;
  }

  /** What was found waits for the player's choice. */
  get hasRewards(): boolean {
    return this.isOver && this.info.pack.length > 0;
  }

  /** The day's next event can be asked for. */
  isEventFinishedButNotAllFinished(): boolean {
    return this.info.finishEvent && this.hasNextEvent;
  }

  /** The day is over and another one follows. */
  checkIsCanNextDay(): boolean {
    return !this.isBeforeFirstDay && this.hasNextDay && this.info.finishEvent && !this.hasNextEvent;
  }

  /** The run's skill is to be chosen. */
  isInitSelectSkill(): boolean {
    return this.info.waitSelectSkillIds.length > 0;
  }

  /** The skill is chosen and the first day has not begun. */
  isFirstDayAfterSelectSkill(): boolean {
    return this.isBeforeFirstDay && !this.isInitSelectSkill();
  }

  /** Experience has brought a choice of buffs. Events that offer buffs themselves see to their own. */
  hasSelectExpBuff(): boolean {
    return this.info.waitSelectBuffIds.length > 0 && !this.currentEvent?.offersBuffs;
  }

  /** While nothing is to be done, the pet stands beside the event that is over, unless that had no picture. */
  checkIsLastEventIsStatic(): boolean {
    if (this.isBeforeFirstDay || !this.info.finishEvent) return true;
    const row = PetDungeonEventConfigLO.get(this.eventIdAt(this.info.eventIndex) ?? 0);
    return !row || row.eventType === Type.MONSTER || row.eventType === Type.MONSTER_BUFF || !!row.resourecs;
  }

  private get isBeforeFirstDay(): boolean {
    return this.info.days < (this.days[0] ?? 0);
  }

  private get hasNextDay(): boolean {
    return this.info.days < (this.days.at(-1) ?? 0);
  }

  private get hasNextEvent(): boolean {
    return this.eventIdAt(this.info.eventIndex + 1) !== undefined;
  }

  /** Whether only the boss is left. */
  private get isComplete(): boolean {
    return !this.model.isLimit() && this.info.finishEvent && !this.hasNextEvent && !this.hasNextDay;
  }

  private get days(): number[] {
    return daysOf(this.model.level);
  }

  private eventIdAt(index: number): EventId | undefined {
    return this.info.lvEventIds[index];
  }

  // What moves it on

  updateEntry(curHp: number, waitSelectSkillIds: number[]): void {
    this.clearData();
    Object.assign(this.info, newRun(), { curHp, maxHp: curHp, waitSelectSkillIds });
    this.meet({ eventId: Type.INIT_SKILL });
  }

  updateNextDay(days: number, eventIds: EventId[] | null, event: MetEvent): void {
    const { info } = this;
    const { level } = this.model;
    Object.assign(info, { days, lvEventIds: eventIds ?? [], eventIndex: 0 });
    info.lv2MaxDays = { ...info.lv2MaxDays, [level]: Math.max(0, days - 1, info.lv2MaxDays[level] ?? 0) };
    this.meet(event);
    this.model.updateModel(PetDungeonMsg.UPDATE_DAYS);
  }

  updateExplore(event: MetEvent): void {
    this.info.eventIndex++;
    this.meet(event);
  }

  /** The current event is over. After the last one the boss comes. */
  updateEventStatus(): void {
    this.currentEvent = undefined;
    Object.assign(this.info, { finishEvent: true, monsterId: 0 });
    if (this.isComplete && this.isAlive) this.meetBoss();
    this.model.updateModel(PetDungeonMsg.EVENT_FINISH);
  }

  onBossFought(): void {
    this.currentEvent = undefined;
    if (this.isAlive) this.info.monsterId = 0;
  }

  updateSelectSkill(skillId: number): void {
    Object.assign(this.info, { wearSkillId: skillId, waitSelectSkillIds: [] });
  }

  updateSelectBuff(buffId: number): void {
    Object.assign(this.info, { waitSelectBuffIds: [], obtainBuffIds: [...this.info.obtainBuffIds, buffId] });
    this.values.checkBaseAttrsChanged();
  }

  gain({ addExp, waitSelectBuffIds }: Gains): void {
    if (addExp && addExp > 0) this.addExp(addExp);
    if (!waitSelectBuffIds?.length) return;
    this.info.waitSelectBuffIds = waitSelectBuffIds;
    this.model.updateModel(PetDungeonMsg.EVENT_WAIT_SELECT_BUFF);
  }

  updatePackReards(rewards: readonly RewardRecord[] | undefined): void {
    if (rewards?.length) this.info.pack = [...this.info.pack, ...rewards];
  }

  /** Absent values stay as they are, and so does `mostHp` at -1. When the pet dies, all data are asked for. */
  updateCurHp(hp: Life['curHp'], mostHp?: Life['maxHp']): void {
    const { info } = this;
    const curHp = hp ?? info.curHp;
    const maxHp = typeof mostHp === 'number' && mostHp >= 0 ? mostHp : Math.max(info.maxHp, curHp);
    if (curHp === info.curHp && maxHp === info.maxHp) return;
    const hasDied = this.isAlive && curHp <= 0;
    Object.assign(info, { curHp, maxHp });
    this.model.updateModel(PetDungeonMsg.EVENT_CUR_HP_CHANGE);
    if (hasDied) PetDungeonNetCmd.ins.getModuleInfo();
  }

  updateEventRecord(lines: readonly LogLine[]): void {
    if (lines.length === 0) return;
    this.eventRecord = [...this.eventRecord, ...lines];
    this.model.updateModel(PetDungeonMsg.EVENT_RECORD_CHANGE);
  }

  /** The text that opens the level. */
  tellIntro(): void {
    this.updateEventRecord(linesOf(textOf(PetDungeonLvConfigLO.get(this.model.level)?.params)));
  }

  /** Adds experience, which raises the pet by one level at most. */
  private addExp(amount: number): void {
    const { info } = this;
    const total = info.exp + amount;
    const needed = PetDungeonExpConfigLO.get(info.expLv)?.exp ?? 0;
    if (total >= needed && PetDungeonExpConfigLO.has(info.expLv + 1)) {
      Object.assign(info, { expLv: info.expLv + 1, exp: total - needed });
    } else info.exp = total;
    this.model.updateModel(PetDungeonMsg.UPDATE_EXP);
  }

  private meetBoss(): void {
    this.info.monsterId = PetDungeonLvConfigLO.get(this.model.level)?.monsterId ?? 0;
    if (this.info.monsterId) this.currentEvent = createEventManager(this, Type.BOSS);
  }

  private meet({ eventId, eventData }: MetEvent): void {
    const { info } = this;
    info.finishEvent = false;
    if (Array.isArray(eventData)) info.waitSelectBuffIds = eventData;
    else info.monsterId = eventData ?? 0;
    this.currentEvent = createEventManager(this, eventId);
  }

  // Its beginning and end in this client

  /** Drops the event, the log and the bonuses of a run. */
  clearData(): void {
    this.currentEvent = undefined;
    this.eventRecord = [];
    this.values.clearEventTotalBaseAttrsObj();
  }

  /** After a login, writes the log and finds the event at which the run was left. */
  restore(): void {
    this.clearData();
    const { info } = this;
    if (!this.isAlive) return;
    if (!this.isInitSelectSkill() || !this.isBeforeFirstDay) this.tellIntro();
    let day = 0;
    for (const event of info.eventRecords) {
      if (!isKnown(event)) continue;
      this.updateEventRecord(creatRecords(event, event.days !== day));
      day = event.days;
    }
    if (this.checkLevelStatus() === RunStatus.BOSS_AHEAD) this.meetBoss();
    else if (this.isInitSelectSkill() || this.isFirstDayAfterSelectSkill())
      this.currentEvent = createEventManager(this, Type.INIT_SKILL);
    else if (!info.finishEvent) this.currentEvent = createEventManager(this, this.eventIdAt(info.eventIndex));
  }
}

/** Newer servers may tell of events that this client can't show. */
function isKnown({ eventId }: PastEvent): boolean {
  return (PetDungeonEventConfigLO.get(eventId)?.eventType ?? '') in Type;
}
