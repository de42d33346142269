import type { LeagueSeason } from './records';

interface SeasonState {
  /** The date that ends it. */
  endsAt: keyof LeagueSeason & `${string}EndTime`;
  /** Ahead of the time left. */
  countdown: string;
  /** In place of the opponents. */
  notice: string;
  /** Why the opponents can't be changed. */
  refusal?: string;
}

/** The states of a season by the names that the server sends, in their order. */
export const SEASON_STATES = {
  QUALIFICATION: {
    endsAt: 'qualificationEndTime',
    countdown: '距离确定资格：',
    notice: '正在锁定资格',
    refusal: '分组阶段不可操作',
  },
  GROUP: {
    endsAt: 'groupEndTime',
    countdown: '距离确定分组：',
    notice: '资格锁定完成\n正在进行分组',
    refusal: '分组阶段不可操作',
  },
  ARENA: { endsAt: 'arenaEndTime', countdown: '距离对战结束：', notice: '暂无对手' },
  SETTLEMENT: {
    endsAt: 'stopEndTime',
    countdown: '距离结算：',
    notice: '赛季结算中',
    refusal: '结算阶段不可操作',
  },
  STOP: { endsAt: 'stopEndTime', countdown: '距离结束：', notice: '', refusal: '结束阶段不可操作' },
} as const satisfies Record<string, SeasonState>;

export type SeasonStateName = keyof typeof SEASON_STATES;

/** Nothing while no season is known. */
export function stateOf(season: LeagueSeason | null | undefined): SeasonState | undefined {
  return season ? SEASON_STATES[season.state] : undefined;
}
