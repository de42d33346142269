import { RichText } from '#engine/text/RichText';
import { DateUtil } from '#framework/time/DateUtil';
import { daysSince } from '#framework/time/midnights';
import { QualityUtil } from '#model/quality/QualityUtil';
import { EscortGlobalSettingLO as Setting } from '#tables/escort/EscortGlobalSettingLO';
import { EscortModule } from './EscortModule';
import type { WorldEvent } from './records';

/** What players wrote never becomes markup. */
export const plain = (text: string): string => RichText.escape(text);

/** The cart of a quality in its colour, as markup. On ink the colours are lighter. */
export function cartName(quality: number, isOnInk = false): string {
  const name = EscortModule.ins.goodLo(quality)?.name ?? '';
  const color = isOnInk ? QualityUtil.getQuailtyStrokeColor(quality) : QualityUtil.getQuailtyColor(quality);
  return name && `<color=${color}>${name}</color>`;
}

/** "12:00~14:00", when loads are larger. */
export function doubleTimeStr(): string {
  const { doubleStartTime, doubleEndTime } = EscortModule.ins;
  return [doubleStartTime, doubleEndTime].map((time) => DateUtil.getFormatTime3(time).slice(0, 5)).join('~');
}

/** "2.0倍" */
export const doubleRatio = (): string => `${(Setting.DOUBLE_REWARD_RADIO ?? 1).toFixed(1)}倍`;

/** A line of the log, as markup. */
export function eventText(event: WorldEvent): string {
  const white = (text: string) => `<color=#ffffff>${text}</color>`;
  const who = (id: number | string, name: string, self: string) =>
    `<color=#FFC989>${EscortModule.ins.isOwnId(id) ? self : plain(name)}</color>`;
  const day = daysSince(event.time) > 0 ? `${DateUtil.getFormatTime2(event.time)} ` : '';
  const parts = [white(day + DateUtil.getFormatTime3(event.time))];
  if ('name' in event) parts.push(who(event.id, event.name, '我'), white('开始护送'), cartName(event.quality, true));
  else {
    parts.push(who(event.robId, event.robName, '我'), white('拦截了'), who(event.beRobId, event.beRobName, '我的'));
    parts.push(
      cartName(event.quality, true),
      event.success ? '<color=#2a9315>掠夺成功</color>' : '<color=#D35D5D>掠夺失败</color>',
    );
  }
  return parts.join(' ');
}
