import { RichText } from '#engine/text/RichText';
import { StringUtil } from '#framework/StringUtil';
import { CorpsGlobleSettingLO } from '#tables/guild/CorpsGlobleSettingLO';
import type { CorpsLog } from '../records';
import { LOG_TEXTS } from './logTexts';

/** An entry of the guild's log as markup; nothing for one of an unknown type. The published texts come first. */
export function corpsLogText({ type, content }: CorpsLog): string | undefined {
  const published = parsed<Record<string, unknown>>(CorpsGlobleSettingLO.get('CORPS:LOG_TEMPLE')?.content)?.[type];
  const template = typeof published === 'string' ? published : LOG_TEXTS[type];
  return template && StringUtil.formatStr(template, ...playersOf(content).map(({ name }) => RichText.escape(name)));
}

/** The players whom an entry of the log is about. */
export function playersOf(content: string): { name: string }[] {
  return parsed<{ player?: { name: string }[] }>(content)?.player ?? [];
}

function parsed<Value>(json: string | undefined): Value | undefined {
  try {
    return json ? JSON.parse(json) : undefined;
  } catch {
    return undefined;
  }
}
