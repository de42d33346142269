import { App } from '#framework/App';

/** Ends a check: tells the player why, unless it is a quiet one. */
export function refuse(reason: string, showTips = true): false {
  if (showTips) App.tips.toast(reason);
  return false;
}
