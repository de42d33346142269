import { StringUtil } from '#framework/StringUtil';
import { PlayerConfigValueLO } from '#tables/player/PlayerConfigValueLO';

/** What is wrong with a name by its form; nothing when it may be used. */
export function faultOfName(name: string): string | undefined {
  const [least = 0, most = Number.POSITIVE_INFINITY] = PlayerConfigValueLO.PLAYER_NAME_LIMIT ?? [];
  const size = StringUtil.getSize(name.replaceAll('^', '^^'));
  if (size < least || size > most) return '名字不合法';
  if (/[^0-9A-Za-z\u4e00-\u9fa5]/.test(name)) return '仅支持汉字、字母和数字！';
  return /^\d+$/.test(name) ? '不能全部是数字！' : undefined;
}
