import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { App } from '#framework/App';
import type { DayCard } from '../view/DayCard';
import { DaySignGiftParser } from './DaySignGiftParser';

/** The sign-in behind a UI id, while it is open. */
export function openDaySign(uiId: string): DaySignGiftParser | undefined {
  const parser = ActivityModule.ins.getActivityByUiId(uiId, DaySignGiftParser);
  return parser?.isOpen() ? parser : undefined;
}

/** Fills the cards with its days, and hides those that are left over. A card has room for the day's first reward, or for all. */
export function showDays(parser: DaySignGiftParser, cards: readonly DayCard[], showsAll = false): void {
  const { activityId, baseLos: rows } = parser;
  if (rows.length > cards.length) {
    App.log.log(`DaySignBaseConfigLO类型activityId为${activityId}的最多能有${cards.length}个，现在有${rows.length}个`);
  }
  const onClaim = () => parser.isOpen() && ActivityNetCmd.ins.drawItemReward(activityId);
  for (const [index, card] of cards.entries()) {
    const row = rows[index];
    card.visible = !!row;
    if (!row) continue;
    const rewards = row.rewards?.list.slice(0, showsAll ? undefined : 1) ?? [];
    const name = rewards.length === 1 ? rewards[0]?.parser?.getName() : undefined;
    const isToday = row.loginDay === parser.loginDay;
    card.show({ day: row.loginDay, isToday, rewards, name, state: parser.checkState(row), onClaim });
  }
}
