import { ActivityModule } from '#features/activity/ActivityModule';
import { App } from '#framework/App';
import { LotteryThemeConfigLO } from '#tables/lottery/LotteryThemeConfigLO';
import { LotteryActivityParser } from '../LotteryActivityParser';
import type { LotteryPool } from './LotteryPool';

/** The activity of a theme; nothing unless it is open. */
export function openTheme(activityId: number | undefined): LotteryActivityParser | undefined {
  const parser = activityId ? ActivityModule.ins.getActivityVoById(activityId, LotteryActivityParser) : undefined;
  return parser?.isOpen() ? parser : undefined;
}

export function openThemeOf({ manyLotteryLo }: LotteryPool): LotteryActivityParser | undefined {
  return openTheme(LotteryThemeConfigLO.get(manyLotteryLo?.themeId ?? 0)?.activityId);
}

/** Returns `isOpen`, and tells the player when it is false. */
export function unlessEnded(isOpen: boolean, endedText = '招募已结束'): boolean {
  if (!isOpen) App.tips.toast(endedText);
  return isOpen;
}
