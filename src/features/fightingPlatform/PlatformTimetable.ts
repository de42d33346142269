import { phaseDates } from '#features/tournament/phaseDates';
import { DateUtil } from '#framework/time/DateUtil';
import type { Phase as DatedPhase } from '#framework/time/PhaseClock';
import { TimerMgr } from '#framework/time/TimerMgr';
import { FightingPlatformGlobalSettingLO as Setting } from '#tables/fightingPlatform/FightingPlatformGlobalSettingLO';
import { FightingPlatformTimeSettingLO } from '#tables/fightingPlatform/FightingPlatformTimeSettingLO';
import { FightingPlatformPhase as Phase } from './FightingPlatformPhase';
import type { PlatformSeason } from './records';

/** What happens within a round. */
export enum RoundStep {
  /** Lineups can still be changed. */
  READY = 'READY',
  LOCKED = 'LOCKED',
  FIGHT = 'FIGHT',
  /** The results are out. */
  OVER = 'OVER',
}

export interface Countdown {
  caption: string;
  /** 0: there is nothing to wait for. */
  endTime: number;
}

const WEEKDAYS = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'] as const;

/** The season of the fighting platform by the clock. */
export class PlatformTimetable {
  season: PlatformSeason | undefined;

  /** None before the season has begun. */
  get phase(): Phase | undefined {
    const name = this.dates.filter(({ from }) => from <= TimerMgr.time).at(-1)?.name;
    return Phase.getTypeFromName(name ?? '');
  }

  /** Can be entered; afterwards the season is only settled. */
  get isOpen(): boolean {
    return !!this.phase?.isBefore(Phase.CLEAR);
  }

  get isSeason(): boolean {
    const { seasonStartDate = 0, seasonEndDate = 0 } = this.season ?? {};
    return seasonStartDate < TimerMgr.time && TimerMgr.time < seasonEndDate;
  }

  /** 0 without a season. */
  dateOf(phase: Phase): number {
    return this.dates.find(({ name }) => name === phase.name)?.from ?? 0;
  }

  /** The moments of a round. */
  timesOf(round: Phase): Record<'lock' | 'fight' | 'result', number> {
    const from = this.dateOf(round);
    const fight = from + Setting.START_BET_INTERVAL * 1000;
    const result = fight + Setting.SHOW_RESULT_INTERVAL * 1000;
    return { lock: from + Setting.START_FIGHT_INTERVAL * 1000, fight, result };
  }

  /** Every moment at which a phase or a step of a round begins. */
  get steps(): DatedPhase[] {
    return this.dates.flatMap(({ name, from }) => {
      const phase = Phase.getTypeFromName(name);
      if (!phase?.isRound) return [{ name, from }];
      const { lock, fight, result } = this.timesOf(phase);
      return [
        { name: `${name} ${RoundStep.READY}`, from },
        { name: `${name} ${RoundStep.LOCKED}`, from: lock },
        { name: `${name} ${RoundStep.FIGHT}`, from: fight },
        { name: `${name} ${RoundStep.OVER}`, from: result },
      ];
    });
  }

  /** The round that is fought, or the next one; after the last round, that one. */
  get round(): Phase {
    const { phase = Phase.PREPARE } = this;
    if (phase.isBefore(Phase.BATTLE_32)) return Phase.BATTLE_32;
    if (phase === Phase.SECOND_GUESS) return Phase.BATTLE_4;
    return phase.isBefore(Phase.STOP) ? phase : Phase.BATTLE_1;
  }

  /** The step of that round. */
  get step(): RoundStep {
    const { lock, fight, result } = this.timesOf(this.round);
    const { time } = TimerMgr;
    if (time < lock) return RoundStep.READY;
    if (time < fight) return RoundStep.LOCKED;
    return time < result ? RoundStep.FIGHT : RoundStep.OVER;
  }

  /** Counts down to what happens next to the players who take part. */
  get raceCountdown(): Countdown {
    const { phase, round, step } = this;
    const { fight, result } = this.timesOf(round);
    if (phase !== round && step === RoundStep.READY) return startOf(round, this.dateOf(round));
    if (step === RoundStep.FIGHT) return { caption: '对战结束倒计时：', endTime: result };
    if (step !== RoundStep.OVER) return { caption: '对战开始倒计时：', endTime: fight };
    const next = nextOf(phase);
    return next ? startOf(next, this.dateOf(next)) : { caption: '', endTime: 0 };
  }

  /** The part of the season as players see it who only look on, and when it takes place. */
  get part(): { name: string; span: string } {
    const { phase = Phase.PREPARE } = this;
    const groupsEnd = this.timesOf(Phase.BATTLE_8).result;
    if (phase.isBefore(Phase.PREPARE_END))
      return { name: '休赛期', span: spanText(this.dateOf(Phase.PREPARE), this.dateOf(Phase.PREPARE_END)) };
    if (!Phase.BATTLE_8.isBefore(phase) && TimerMgr.time < groupsEnd)
      return { name: '小组赛', span: spanText(this.dateOf(Phase.BATTLE_32), groupsEnd) };
    return { name: '总决赛', span: spanText(this.dateOf(Phase.BATTLE_4), this.timesOf(Phase.BATTLE_1).result) };
  }

  /** For the card in the hub of arenas. */
  get seasonCountdown(): Countdown {
    const { phase } = this;
    if (!this.season) return { caption: '', endTime: 0 };
    if (!phase) return { caption: '开启倒计时：', endTime: this.dateOf(Phase.PREPARE) };
    const next = nextOf(phase);
    if (this.isOpen) return { caption: `${descOf(phase)}结束倒计时：`, endTime: next ? this.dateOf(next) : 0 };
    return { caption: '赛季结算中：', endTime: this.isSeason ? this.season.seasonEndDate : 0 };
  }

  /** The last guess that was opened. It can be seen until its results are out. */
  get guessPhase(): Phase | undefined {
    const { phase } = this;
    if (!phase || phase.isBefore(Phase.FIRST_GUESS)) return undefined;
    return phase.isBefore(Phase.SECOND_GUESS) ? Phase.FIRST_GUESS : Phase.SECOND_GUESS;
  }

  get showsGuess(): boolean {
    return !!this.guessPhase && (this.phase !== Phase.BATTLE_8 || this.step !== RoundStep.OVER);
  }

  /** 0 when none follows. */
  get nextGuessTime(): number {
    const next = [Phase.FIRST_GUESS, Phase.SECOND_GUESS].find((guess) => this.phase?.isBefore(guess));
    return next ? this.dateOf(next) : 0;
  }

  private get dates(): DatedPhase[] {
    return phaseDates(FightingPlatformTimeSettingLO.getAll(), this.season?.seasonStartDate ?? 0);
  }
}

export function nextOf(phase: Phase | undefined): Phase | undefined {
  return Phase.getTypeFromName(FightingPlatformTimeSettingLO.get(phase?.name ?? '')?.nextStage ?? '');
}

/** What players call a phase. */
export function descOf(phase: Phase | undefined): string {
  return FightingPlatformTimeSettingLO.get(phase?.name ?? '')?.desc ?? '';
}

const startOf = (phase: Phase, endTime: number): Countdown => ({ caption: `${descOf(phase)}开始倒计时：`, endTime });

/** "周三12:00-12:30": the second weekday only where it is another one. */
export function spanText(start: number, end: number): string {
  const [from, to] = [start, end].map((time) => {
    const date = new Date(time);
    const clock = [date.getHours(), date.getMinutes()].map(DateUtil.padStart).join(':');
    return { day: WEEKDAYS[date.getDay()] ?? '', clock };
  }) as [Moment, Moment];
  return `${from.day}${from.clock}-${from.day === to.day ? '' : to.day}${to.clock}`;
}

interface Moment {
  day: string;
  clock: string;
}
