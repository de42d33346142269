import type { SubKey } from '#features/ranking/records';
import { sendMail } from '../features/mail';
import type { Player } from '../game/Player';
import type { Things } from '../game/records';
import { standingsOf } from './boards';

interface Places {
  type: string;
  /** Of several rankings of that type, the player's. */
  sub?: SubKey;
  /** Each holds from its rank to that of the next. */
  rows: readonly { rank: number; rewards?: Things }[];
  title: string;
  /** Ahead of the player's place. */
  greeting: string;
}

/** Pays a player's place in a ranking by mail. */
export function mailPlaceReward(player: Player, { type, sub, rows, title, greeting }: Places): void {
  const rank = standingsOf(player, type, sub).own?.rank ?? 0;
  const band = rows.filter((row) => row.rank <= rank).at(-1);
  const praise = rank === 1 ? '，独占鳌头！' : '。';
  const content = `${greeting}第${rank}${praise}彩头在此，请笑纳。`;
  if (band) sendMail(player, { title, content, rewards: band.rewards });
}
