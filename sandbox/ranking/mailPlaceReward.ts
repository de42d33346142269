import type { SubKey } from '#features/ranking/records';
import { sendMail } from '../features/mail';
import type { Player } from '../game/Player';
import type { Things } from '../game/records';
import { standingsOf } from './boards';

interface Places {
  type: string;
  /** Which of several rankings of that type is the player's. */
  sub?: SubKey;
  /** A row applies from its rank until that of the next row. */
  rows: readonly { rank: number; rewards?: Things }[];
  title: string;
  /** The words that stand ahead of the player's place. */
  greeting: string;
}

const newSettlement = () => ({ time: 0, ranks: new Map<string, Map<Player, number>>() });

/** Pays a player's place in a ranking by mail. */
export function mailPlaceReward(player: Player, { type, sub, rows, title, greeting }: Places): void {
  const rank = rankNow(player, type, sub);
  const band = rows.filter((row) => row.rank <= rank).at(-1);
  const praise = rank === 1 ? '，独占鳌头！' : '。';
  const content = `${greeting}第${rank}${praise}彩头在此，请笑纳。`;
  if (band) sendMail(player, { title, content, rewards: band.rewards });
}

/** The first player who is paid begins anew at once: the others keep the places that they had at that moment. */
function rankNow(player: Player, type: string, sub: SubKey): number {
  const { world } = player;
  const settlement = world.shared(newSettlement);
  if (settlement.time !== world.now()) Object.assign(settlement, { time: world.now(), ranks: new Map() });
  const key = `${type}_${sub || ''}`;
  const ranks =
    settlement.ranks.get(key) ??
    new Map(world.allPlayers().map((each) => [each, standingsOf(each, type, sub).own?.rank ?? 0]));
  settlement.ranks.set(key, ranks);
  return ranks.get(player) ?? 0;
}
