import { App } from '#framework/App';
import { logOnlyTips } from '#framework/Tips';

export interface ShownTips {
  toasts: string[];
  alerts: string[];
  /** Whether the player sees that the line is broken. */
  isNetOpen: boolean;
  /** Whether the player sees that something is on its way. */
  isResOpen: boolean;
  /** Presses "确定" on the alert shown last. */
  confirm(): void;
}

/** For one test: what the client tells the player is kept instead of shown. */
export function recordTips(): ShownTips {
  let onConfirm: (() => void) | undefined;
  const shown: ShownTips = { toasts: [], alerts: [], isNetOpen: false, isResOpen: false, confirm: () => onConfirm?.() };
  App.tips = {
    ...logOnlyTips,
    toast: (text) => shown.toasts.push(text),
    alert: (text, _title, confirmed) => {
      shown.alerts.push(text);
      onConfirm = confirmed;
      return () => {};
    },
    resOpen: () => {
      shown.isResOpen = true;
    },
    resClose: () => {
      shown.isResOpen = false;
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
