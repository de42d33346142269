import { DAY_MS } from '#framework/core/durations';
import { DateUtil } from '#framework/time/DateUtil';

/** Words the time left; beyond this many days a card counts as permanent. */
export function permanentFrom(days: number, text: string): (leftMs: number) => string {
  return (leftMs) => (leftMs > days * DAY_MS ? text : DateUtil.chineseCountDown(leftMs));
}
