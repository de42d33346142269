import type { RewardRecord } from '#model/reward/RewardRecord';
import { PetDungeonBuffConfigLO } from '#tables/petDungeon/PetDungeonBuffConfigLO';
import { PetDungeonClientTxtConfigLO } from '#tables/petDungeon/PetDungeonClientTxtConfigLO';
import { PetDungeonEventConfigLO } from '#tables/petDungeon/PetDungeonEventConfigLO';
import { type EventId, PetDungeonEventType as Type } from '../PetDungeonEventType';
import type { PastEvent } from '../records';

/** What an event has given. A healing is a share of the life. */
export type LogValue =
  { type: 'EXP'; value: number } | { type: 'REWARD'; value: RewardRecord } | { type: 'TREATMENT'; value: number };

/** A line of the run's log. */
export interface LogLine {
  /** The day that begins with this line. */
  days?: number;
  /** With markup. */
  content: string;
  /** The event that ends with this line. */
  eventId?: number;
  valueList?: LogValue[];
}

export const WON = '你胜利了';
export const LOST = '你失败了';
export const WON_BOX = '你胜利了，你获得了神通宝箱';
export const OPENED_BOX = '你打开了宝箱';

export function textOf(textId: string | undefined): string[] {
  return textId ? PetDungeonClientTxtConfigLO.getMulti(['eventId'], [textId]).map(({ content }) => content) : [];
}

export function textOfEvent(eventId: EventId): string[] {
  return textOf(PetDungeonEventConfigLO.get(eventId)?.params.split(',')[0]);
}

/** `day` is given when the first line begins it. */
export function linesOf(contents: readonly string[], day?: number): LogLine[] {
  return contents.map((content, index) => (index === 0 && day !== undefined ? { days: day, content } : { content }));
}

/** The line with which an event ends, and what it has given. The sign of fortune is the victor's. */
export function endLine(content: string, event: PastEvent): LogLine {
  return { content, ...(content !== LOST && { eventId: event.eventId }), valueList: valuesOf(event) };
}

export function gotBuff(buffId: number | undefined): string {
  return `你获得了神通${nameOfBuff(buffId)}`;
}

/** The last line of a choice names the buff in place of "$1". */
export function withBuff(content: string, buffId: number | undefined): string {
  return content.replace('$1', () => nameOfBuff(buffId));
}

/** How the log tells of an event that was over before the login. */
export function creatRecords(event: PastEvent, isNewDay: boolean): LogLine[] {
  const { eventId, buffId } = event;
  const lines = linesOf(textOfEvent(eventId), isNewDay ? event.days : undefined);
  const row = PetDungeonEventConfigLO.get(eventId);
  // The server has no field for a defeat that the hero has survived. It follows from what the event has brought.
  const isLost = !!row?.exp && !buffId && valuesOf(event).length === 0;
  switch (row?.eventType) {
    case Type.MONSTER:
      return [...lines, endLine(isLost ? LOST : WON, event)];
    case Type.MONSTER_BUFF:
      if (isLost) return [...lines, endLine(LOST, event)];
      return [...lines, endLine(WON_BOX, event), ...linesOf([OPENED_BOX, gotBuff(buffId)])];
    default: {
      const last = lines.pop();
      return last ? [...lines, { ...last, ...endLine(withBuff(last.content, buffId), event) }] : [];
    }
  }
}

/** What it has given, for the log. */
export function valuesOf({ eventId, exp, rewards }: PastEvent): LogValue[] {
  const values: LogValue[] = (rewards ?? []).map((value) => ({ type: 'REWARD', value }));
  if (exp) values.unshift({ type: 'EXP', value: exp });
  const row = PetDungeonEventConfigLO.get(eventId);
  const healed = row?.eventType === Type.TREATMENT ? Number.parseFloat(row.content) : 0;
  if (healed) values.push({ type: 'TREATMENT', value: healed });
  return values;
}

function nameOfBuff(buffId: number | undefined): string {
  return PetDungeonBuffConfigLO.get(buffId ?? 0)?.name ?? '';
}
