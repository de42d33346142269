import type { AttrValue } from '#model/attribute/AttrValue';
import type { Expiries, PlayerLoginInfo } from '#model/player/PlayerRecord';
import { CharmConfigLO } from '#tables/player/CharmConfigLO';
import { ChatBubbleConfigLO } from '#tables/player/ChatBubbleConfigLO';
import { IconConfigLO } from '#tables/player/IconConfigLO';
import { IconOutLineConfigLO } from '#tables/player/IconOutLineConfigLO';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import { PlayerRoleSuitLevelConfigLO } from '#tables/player/PlayerRoleSuitLevelConfigLO';
import { TitleConfigLO } from '#tables/player/TitleConfigLO';

/** What a player's figures, their suits and charm give, and the dress items that have not run out. */
export function attrsOfDress({ playerVo: vo, hadRoles }: PlayerLoginInfo, now: number): AttrValue[] {
  const owned = (items: Expiries) => Object.entries(items).flatMap(([id, end]) => (end < 0 || end > now ? id : []));
  const rows = [
    // The figures that cost nothing are everybody's.
    ...PlayerRoleConfigLO.getAll().filter(({ id, costItems }) => !costItems || hadRoles.includes(id)),
    ...owned(vo.icons).map((id) => IconConfigLO.get(id)),
    ...owned(vo.iconsOutLines).map((id) => IconOutLineConfigLO.get(id)),
    ...owned(vo.chatBubbles).map((id) => ChatBubbleConfigLO.get(id)),
    ...owned(vo.titles).map((id) => TitleConfigLO.get(id)),
    ...Object.entries(vo.suits).map(([id, level]) =>
      PlayerRoleSuitLevelConfigLO.getMultiOne(['suitId', 'level'], [Number(id), level]),
    ),
  ];
  const charm = CharmConfigLO.getAll().filter(({ id, charmAttrs }) => id < vo.charmValue && charmAttrs);
  return [
    ...(PlayerRoleConfigLO.get(vo.role)?.wearFixedValues ?? []),
    ...rows.flatMap((row) => row?.fixedValues ?? []),
    ...(charm.at(-1)?.charmAttrs ?? []),
  ];
}
