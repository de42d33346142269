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

/** Fills the cards with its days, and hides those that are left over. */
export function showDays(parser: DaySignGiftParser, cards: readonly DayCard[]): void {
  const { activityId, baseLos: rows } = parser;
  if (rows.length > cards.length) {
    App.log.log(`DaySignBaseConfigLO类型activityId为${activityId}的最多能有${cards.length}个，现在有${rows.length}个`);
  }
  const onClaim = () => parser.isOpen() && ActivityNetCmd.ins.drawItemReward(activityId);
  for (const [index, card] of cards.entries()) {
    const row = rows[index];
    card.visible = !!row;
    if (!row) continue;
    const reward = row.rewards?.item1st;
    const rewards = reward ? [reward] : [];
    card.show({ day: row.loginDay, rewards, name: reward?.parser?.getName(), state: parser.checkState(row), onClaim });
  }
}
