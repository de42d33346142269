import { ranksGuilds } from '#features/ranking/RankType';
import type { CorpsRankEntry, RankEntry, SubKey } from '#features/ranking/records';
import type { Id } from '#framework/requests/Commands';
import type { CastMember } from '../cast/CastMember';
import { CAST } from '../cast/cast';
import { baseVoOf } from '../features/player';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import type { Guild } from '../guild/Guild';
import { guildsOf } from '../guild/guilds';

/** What a feature says of its ranking. The cast fills it, with values that fall from the best one's. */
export interface Board {
  /** The value of the best of the cast; with 0 none of them is ranked. */
  top: number | ((sub: SubKey, player: Player) => number);
  /** The value of a real player, or of their guild; 0 is not ranked. */
  own(player: Player, sub: SubKey): number;
  /** The cast members who fill the ranking, the best first, instead of all. */
  rivals?(player: Player, sub: SubKey): readonly CastMember[];
  /** The keys of all its rankings, for the request of all leaders. */
  subKeys?(): readonly (number | string)[];
  /** What one of the cast, or a guild of theirs, has won or lost since the world began. */
  change?(player: Player, rivalId: Id): number;
  /** Adds to an entry what only this ranking has. `player` is the entry's own, or else the one who asks. */
  complete?(entry: RankEntry, sub: SubKey, player: Player): RankEntry;
}

/** A ranking whose feature knows all places itself. */
export interface KnownBoard extends Pick<Board, 'subKeys'> {
  standings(player: Player, sub: SubKey): Standings;
}

export interface Standings {
  entries: RankEntry[];
  own: RankEntry | undefined;
}

/** Each place has this share of the one before. */
const FALL = 0.96;
/** One in this many places is taken by a robot. */
const ROBOT_EVERY = 11;
const ANY_BOARD: Board = { top: 3000, own: (player) => 15 * baseVoOf(player).level };

const boards = new Map<string, Board | KnownBoard>();

/** Call it while the feature's file loads. A ranking that nobody defines goes by the player's level. */
export function defineRanking(type: string, board: Board | KnownBoard): void {
  boards.set(type, board);
}

export function subKeysOf(type: string): readonly (number | string)[] {
  return boards.get(type)?.subKeys?.() ?? [];
}

export function standingsOf(player: Player, type: string, sub?: SubKey): Standings {
  const board = boards.get(type) ?? ANY_BOARD;
  if ('standings' in board) return board.standings(player, sub);
  const top = typeof board.top === 'number' ? board.top : board.top(sub, player);
  const isOfGuilds = ranksGuilds(type);
  const real = isOfGuilds ? realGuilds(player) : realPlayers(player.world);
  const others = isOfGuilds
    ? guildsOf(player.world)
        .filter((guild) => !real.some((each) => each.guild === guild))
        .map(guildEntry)
    : (board.rivals?.(player, sub).map(({ baseVo: playerVo }) => ({ playerVo })) ??
      playerEntries(`${type}${sub || ''}`));
  const all = others.map((rival, place) => {
    const { corpsId, playerVo } = rival as Partial<CorpsRankEntry>;
    const change = board.change?.(player, corpsId ?? playerVo?.id ?? 0) ?? 0;
    return { value: valueAt(top, place) + change, by: undefined, entry: () => rival };
  });
  // Real players come first, so that all of them see the same order where some are equal.
  const ranked = [...real.map((each) => ({ ...each, value: board.own(each.by, sub) })), ...all]
    .filter(({ value }) => value > 0)
    .sort((a, b) => b.value - a.value);
  const entries = ranked.map(({ value, by, entry }, index): RankEntry => {
    const ranking = { ...entry(), value, rank: index + 1 };
    return board.complete?.(ranking, sub, by ?? player) ?? ranking;
  });
  return { entries, own: entries[ranked.findIndex(({ by }) => by === player)] };
}

/** A real player, or the guild of one. */
interface Contender {
  by: Player;
  guild?: Guild;
  entry(): Omit<RankEntry, 'rank' | 'value'>;
}

function realPlayers(world: GameWorld): Contender[] {
  return world.allPlayers().map((by) => ({ by, entry: () => ({ playerVo: baseVoOf(by) }) }));
}

/** The guilds of real players. One member stands for each: the player who asks, for their own guild. */
function realGuilds(player: Player): Contender[] {
  return guildsOf(player.world).flatMap((guild) => {
    const { players } = guild.company;
    const by = players.includes(player) ? player : players[0];
    return by ? { by, guild, entry: () => guildEntry(guild) } : [];
  });
}

/** The value at a place among the cast or their guilds; the best one's place is 0. */
export function valueAt(top: number, place: number): number {
  return Math.round(top * FALL ** place);
}

/** Each ranking has other leaders, all from among the strongest. */
function playerEntries(key: string): Pick<RankEntry, 'playerVo'>[] {
  const turn = [...key].reduce((sum, sign) => sum + sign.charCodeAt(0), 0) % 8;
  const members = [...CAST.slice(turn, 8), ...CAST.slice(0, turn), ...CAST.slice(8)];
  return members.map(({ baseVo }, place) => ({
    playerVo: (place + 1) % ROBOT_EVERY === 0 ? { ...baseVo, id: -place, name: '' } : baseVo,
  }));
}

function guildEntry({ vo, chief }: Guild): Omit<CorpsRankEntry, 'rank' | 'value'> {
  const { id: corpsId, name, icon, backgroundId, colorId } = vo;
  return { corpsId, name, icon, backgroundId, colorId, leaderInfo: chief };
}
