import type { ChatRecord } from '#features/chat/records';
import type { Id } from '#framework/requests/Commands';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { CutAKnifeConfigLO } from '#tables/smallEvents/CutAKnifeConfigLO';
import { CardState } from './CardState';
import type { CardParams } from './records';

/** What a chat message says of the bargain behind it. */
export interface BargainCard extends CardParams {
  ownerId: Id;
  /** When it was posted. */
  date: number;
}

export interface CutStage {
  /** The fraction of the full price that is left to pay. */
  discount: number;
  /** What must have been cut to get there. */
  targetPrice: number;
}

export function cardOf({ id: ownerId, date, params }: ChatRecord): BargainCard {
  const cutId = params?.id;
  return {
    id: typeof cutId === 'number' ? cutId : `${cutId}`,
    activityId: Number(params?.activityId),
    endTime: Number(params?.endTime),
    ownerId: ownerId ?? '',
    date,
  };
}

/** What the clock and the tables say of a card. */
export function stateByTime({ activityId, endTime, date }: BargainCard): CardState {
  const config = CutAKnifeConfigLO.get(activityId);
  if (!config || TimerMgr.time > endTime) return CardState.BARGAIN_OVER;
  return TimerMgr.time > date + config.duration * DateUtil.ONE_MINUE ? CardState.CARD_EXPIRED : CardState.CAN_HELP;
}

/** The nearest first. Targets have two decimals, so that a cut of 50 reaches 0.95 of 1000. */
export function stageTargetArr(activityId: Id): CutStage[] {
  const config = CutAKnifeConfigLO.get(activityId);
  const fullPrice = config?.originalPrice?.amount ?? 0;
  return (config?.cutItems ?? [])
    .map(({ discount }) => ({ discount, targetPrice: Number(Math.abs((1 - discount) * fullPrice).toFixed(2)) }))
    .sort((a, b) => a.targetPrice - b.targetPrice);
}

/** 0.85 is "8.5折", 0.7 is "7折". */
export function discountText(fraction: number): string {
  return `${Math.round(fraction * 100) / 10}折`;
}
