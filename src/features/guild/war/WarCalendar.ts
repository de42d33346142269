import { Deadline } from '#framework/time/Deadline';
import { Schedule } from '#framework/time/Schedule';
import { TimerMgr } from '#framework/time/TimerMgr';
import { CorpsMatchValueConfigLO as Values } from '#tables/guildWar/CorpsMatchValueConfigLO';
import type { Gathering } from '../notice/CorpsNoticeMgr';
import type { WarTimes } from './records';

/**
 * Between seasons, between rounds, the three parts of a round, and the rest of a season after its last round. In
 * `garrison` the members take their places, in `command` the officers fill the others, then all attack.
 */
export type WarPhase = 'noSeason' | 'noRound' | 'garrison' | 'command' | 'attack' | 'seasonOver';

const ROUND: readonly WarPhase[] = ['garrison', 'command', 'attack'];

/** What follows the time that is left. */
const ENDS: Readonly<Record<WarPhase, string>> = {
  noSeason: '后开启新赛季',
  noRound: '后开启下一轮',
  garrison: '后成员布防结束',
  command: '后盟主布防结束',
  attack: '后挑战结束',
  seasonOver: '后赛季结束',
};

/** The same where there is little room. */
const SHORT_ENDS: Readonly<Record<WarPhase, string>> = {
  noSeason: '$1后开赛',
  noRound: '$1后开战',
  garrison: '布防 $1',
  command: '布防 $1',
  attack: '进攻 $1',
  seasonOver: '$1后结束',
};

/** When the rounds of the war run: the server tells the dates of one, and cron texts say when the next begins. */
export class WarCalendar {
  private vo: WarTimes | undefined;
  private readonly deadline = new Deadline();

  constructor(private readonly onPhase: () => void) {}

  set(times: WarTimes | null | undefined): void {
    this.vo = times ?? undefined;
    this.await();
  }

  get times(): WarTimes | undefined {
    return this.vo;
  }

  get activityState(): WarPhase {
    const { vo } = this;
    const { time } = TimerMgr;
    if (!vo) return 'noSeason';
    if (time < vo.seasonStartTime || time >= vo.seasonEndTime) return this.hasNewSeason ? 'noRound' : 'noSeason';
    if (time < vo.startTime) return 'noRound';
    if (time < vo.memberDefEndTime) return 'garrison';
    if (time < vo.battleTime) return 'command';
    if (time < vo.endTime) return 'attack';
    return this.hasRoundLeft ? 'noRound' : 'seasonOver';
  }

  get isRound(): boolean {
    return ROUND.includes(this.activityState);
  }

  /** 0 when no dates are known. */
  get activityStateTime(): number {
    const { vo } = this;
    if (!vo) return 0;
    const { startTime, memberDefEndTime, battleTime, endTime, seasonEndTime } = vo;
    const next = [startTime, memberDefEndTime, battleTime, endTime].find((time) => time > TimerMgr.time);
    if (next) return next;
    if (TimerMgr.time < seasonEndTime) return this.hasRoundLeft ? nextRound() : seasonEndTime;
    return this.hasNewSeason ? nextRound() : Schedule.next(Values.SEASON_START_CRON);
  }

  /** "后开启下一轮": what follows the time that is left. */
  get endLabel(): string {
    return ENDS[this.activityState];
  }

  get shortEndText(): string {
    return SHORT_ENDS[this.activityState];
  }

  /** Officers call the guild from `beforeMs` before each round until it ends. */
  gathering(beforeMs: number): Gathering {
    const { vo } = this;
    const { time } = TimerMgr;
    if (!vo) return { isDue: false, changeTime: 0, coolEndTime: 0, endTime: 0 };
    const isSeason = time >= vo.seasonStartTime && time <= vo.seasonEndTime;
    const isNear = (start: number) => time >= start - beforeMs;
    if (time < vo.endTime) {
      const changeTime = isNear(vo.startTime) ? vo.endTime : vo.startTime - beforeMs;
      const coolEndTime = isSeason && time < vo.startTime ? vo.startTime : 0;
      return { isDue: isSeason && isNear(vo.startTime), changeTime, coolEndTime, endTime: vo.endTime };
    }
    const later = { isDue: false, coolEndTime: 0, endTime: 0 };
    if (isSeason && !this.hasRoundLeft) return { ...later, changeTime: vo.seasonEndTime };
    if (!isSeason && !this.hasNewSeason) return { ...later, changeTime: Schedule.next(Values.SEASON_START_CRON) };
    const next = nextRound();
    const changeTime = isNear(next) ? next : next - beforeMs;
    return { ...later, isDue: isSeason && isNear(next), changeTime, coolEndTime: isSeason ? next : 0 };
  }

  private get hasRoundLeft(): boolean {
    const next = nextRound();
    return next > 0 && next < (this.vo?.seasonEndTime ?? 0);
  }

  /** Whether the next season has begun, and the server has not told its dates yet. */
  private get hasNewSeason(): boolean {
    return Schedule.previous(Values.SEASON_START_CRON) > (this.vo?.seasonEndTime ?? 0);
  }

  private await(): void {
    const { activityStateTime } = this;
    if (activityStateTime <= TimerMgr.time) {
      this.deadline.clear();
      return;
    }
    this.deadline.set(activityStateTime, () => {
      this.await();
      this.onPhase();
    });
  }
}

function nextRound(): number {
  return Schedule.next(Values.START_CRON);
}
