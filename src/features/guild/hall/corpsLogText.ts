import { StringUtil } from '#framework/StringUtil';
import { CorpsGlobleSettingLO } from '#tables/guild/CorpsGlobleSettingLO';
import type { CorpsLog } from '../records';

/** An entry of the guild's log in words; nothing for one that can't be read. */
export function corpsLogText({ type, content }: CorpsLog): string | undefined {
  const template = parsed<Record<string, string>>(CorpsGlobleSettingLO.get('CORPS:LOG_TEMPLE')?.content)?.[type];
  return template && StringUtil.formatStr(template, ...playersOf(content).map(({ name }) => name));
}

/** Those whom an entry is about. */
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
