import { StringUtil } from '#framework/StringUtil';
import { PlayerConfigValueLO } from '#tables/player/PlayerConfigValueLO';
import { lateModel } from '../lateModel';

/** Bits 40 to 49 of a player's or guild's id hold the number of its server. */
export function serverNumber(id: number | string): number {
  return Number((BigInt(id) >> 40n) & 1023n);
}

/** The name of the server that a player's or guild's id belongs to. The format has "$1" in its place. */
export function serverName(id: number | string | undefined, format?: string): string {
  const unknown = PlayerConfigValueLO.TEMP_SERVER_NAME ?? '';
  // An id of "0" counts as no id.
  if (!id || !Number(id) || Number(id) === -1) return unknown;
  const pattern = format || '【$1】';
  if (typeof id === 'number') return StringUtil.formatStr(pattern, unknown);
  const number = serverNumber(id);
  const server = lateModel('LoginModel')?.getServerVoById(number);
  return server?.id === undefined ? String(number) : StringUtil.formatStr(pattern, server.name);
}
