import { phaseDates } from '#features/tournament/phaseDates';
import type { Phase } from '#framework/time/PhaseClock';
import { TimerMgr } from '#framework/time/TimerMgr';
import { KingBattleGlobalSettingLO as Setting } from '#tables/seekWay/KingBattleGlobalSettingLO';
import { KingBattleTimeSettingLO } from '#tables/seekWay/KingBattleTimeSettingLO';
import { KingBattlePhase } from './KingBattlePhase';

/** What happens within a phase: bets are prepared, taken, and then the fights are fought. */
export enum BattleStep {
  NONE = 'NONE',
  READY = 'READY',
  GUESS = 'GUESS',
  FIGHT = 'FIGHT',
}

export interface Countdown {
  caption: string;
  /** 0: there is nothing to wait for. */
  endTime: number;
}

interface Betting {
  isOpen: boolean;
  /** Why it is closed, in a sentence and on a button. */
  reason: string;
  word: string;
}

const OPEN: Betting = { isOpen: true, reason: '', word: '' };
const closed = (word: string, reason: string): Betting => ({ isOpen: false, reason, word });
const { PREPARE, PREPARE_END, SEA_ELECTION_5, KING_BATTLE_256, KING_BATTLE_5, STOP } = KingBattlePhase;

/** The king battle by the clock: its phase, the step within it, and whether bets are taken. */
export class KingBattleTimetable {
  /** The start of the season, in server milliseconds; 0 without one. */
  start = 0;
  /** What the server has last said. The dates only lead on from there. */
  told: KingBattlePhase | undefined;

  get phase(): KingBattlePhase | undefined {
    const begun = this.dates.filter(({ from }) => from <= TimerMgr.time);
    const dated = begun.flatMap(({ name }) => KingBattlePhase.getTypeFromName(name) ?? []).at(-1);
    const last = dated && STOP.isBefore(dated) ? STOP : dated;
    return !last || (this.told && last.isBefore(this.told)) ? this.told : last;
  }

  /** 0 without a season. */
  dateOf(phase: KingBattlePhase): number {
    if (phase === PREPARE) return this.start;
    return this.dates.find(({ name }) => name === phase.name)?.from ?? 0;
  }

  nextOf(phase: KingBattlePhase): KingBattlePhase | undefined {
    return KingBattlePhase.getTypeFromName(KingBattleTimeSettingLO.get(phase.name)?.nextStage ?? '');
  }

  /** Every moment at which a phase or a step begins. */
  get steps(): Phase[] {
    return this.dates.flatMap(({ name, from }) => {
      if (!KingBattlePhase.getTypeFromName(name)?.isRound) return [{ name, from }];
      return [
        { name: `${name} ${BattleStep.READY}`, from },
        { name: `${name} ${BattleStep.GUESS}`, from: from + betDelay() },
        { name: `${name} ${BattleStep.FIGHT}`, from: from + fightDelay() },
      ];
    });
  }

  get step(): BattleStep {
    const { phase } = this;
    if (!phase || !PREPARE_END.isBefore(phase) || !phase.isBefore(STOP)) return BattleStep.NONE;
    if (!SEA_ELECTION_5.isBefore(phase)) return BattleStep.FIGHT;
    const sinceStart = TimerMgr.time - this.dateOf(phase);
    if (sinceStart < betDelay()) return BattleStep.READY;
    return sinceStart < fightDelay() ? BattleStep.GUESS : BattleStep.FIGHT;
  }

  /** The first round's bets are taken as soon as its players are known. */
  get betting(): Betting {
    const { phase } = this;
    if (!phase || phase.isBefore(PREPARE_END)) return closed('未开始', '仅小组赛和决赛阶段有竞猜哦');
    if (KING_BATTLE_5.isBefore(phase)) return closed('已结束', '本次活动已结束, 无可用竞猜');
    const isFirst = !KING_BATTLE_256.isBefore(phase);
    const sinceStart = TimerMgr.time - this.dateOf(isFirst ? KING_BATTLE_256 : phase);
    if (!isFirst && sinceStart < betDelay()) return closed('未开始', '本轮竞猜未开启，请耐心等待');
    if (sinceStart < fightDelay()) return OPEN;
    return closed('已结束', phase === KING_BATTLE_5 ? '本次活动竞猜已结束' : '本轮竞猜已结束，请耐心等待下一轮');
  }

  /** The countdown of the whole season. */
  get countdown(): Countdown {
    const { phase, step } = this;
    if (!phase) return { caption: '', endTime: 0 };
    if (!phase.isBefore(STOP)) return { caption: '距庆典结束', endTime: this.dateOf(KingBattlePhase.CLEAR) };
    const endTime = this.endOf(phase);
    if (!PREPARE_END.isBefore(phase)) return { caption: '开启倒计时', endTime };
    if (step === BattleStep.READY) return { caption: '准备阶段', endTime: this.dateOf(phase) + betDelay() };
    if (step === BattleStep.GUESS) return { caption: '竞猜阶段', endTime: this.dateOf(phase) + fightDelay() };
    return { caption: this.nextOf(phase) === STOP ? '比赛结束' : '比赛中', endTime };
  }

  get betCountdown(): Countdown {
    const { phase, countdown } = this;
    if (!phase || phase.isBefore(PREPARE_END) || !phase.isBefore(STOP)) return { caption: '', endTime: 0 };
    if (KING_BATTLE_256.isBefore(phase)) {
      const isOver = this.step === BattleStep.FIGHT && this.nextOf(phase) === STOP;
      return isOver ? { caption: '', endTime: 0 } : countdown;
    }
    const betsEnd = this.dateOf(KING_BATTLE_256) + fightDelay();
    if (TimerMgr.time < betsEnd) return { caption: '竞猜阶段', endTime: betsEnd };
    return { caption: '比赛中', endTime: this.endOf(phase) };
  }

  endOf(phase: KingBattlePhase): number {
    const next = this.nextOf(phase);
    return next ? this.dateOf(next) : 0;
  }

  private get dates(): Phase[] {
    return phaseDates(KingBattleTimeSettingLO.getAll(), this.start);
  }
}

/** What players call a phase. */
export function descOf(phase: KingBattlePhase): string {
  return KingBattleTimeSettingLO.get(phase.name)?.desc ?? '';
}

const betDelay = () => Setting.START_BET_INTERVAL * 1000;
const fightDelay = () => Setting.START_FIGHT_INTERVAL * 1000;
