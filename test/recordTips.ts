import { App } from '#framework/App';
import { logOnlyTips } from '#framework/Tips';

export interface ShownTips {
  toasts: string[];
  alerts: string[];
  /** Whether the player sees that the line is broken. */
  isNetOpen: boolean;
  /** Presses "确定" on the alert shown last. */
  confirm(): void;
}

/** For one test: what the client tells the player is kept instead of shown. */
export function recordTips(): ShownTips {
  let onConfirm: (() => void) | undefined;
  const shown: ShownTips = { toasts: [], alerts: [], isNetOpen: false, confirm: () => onConfirm?.() };
  App.tips = {
    ...logOnlyTips,
    toast: (text) => shown.toasts.push(text),
    alert: (text, _title, confirmed) => {
      shown.alerts.push(text);
      onConfirm = confirmed;
    },
    netOpen: () => {
      shown.isNetOpen = true;
    },
    netClose: () => {
      shown.isNetOpen = false;
    },
  };
  return shown;
}
