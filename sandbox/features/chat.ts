import type { ChatCommands, ChatRecord } from '#features/chat/records';
import type { PostValues } from '#features/notice/records';
import { ChatModuleIdx as Idx } from '#net/protocol/ChatModuleIdx';
import { ChannelConfigLO } from '#tables/chat/ChannelConfigLO';
import { PostLO } from '#tables/chat/PostLO';
import { CastMember } from '../cast/CastMember';
import { CAST, castMember } from '../cast/cast';
import { seeCast } from '../cast/presence';
import { feature, refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { MINUTE_MS } from '../game/WorldClock';
import { guildOf } from '../guild/guilds';
import { EARLIER, IN_GUILD, LATER, REPLIES, type Talk } from '../tables/chat/talk';
import playerFeature, { baseVoOf } from './player';

const [WORLD, GUILD] = [1, 3];
const KEPT = 40;
const PAUSE_MS = 25_000;
const REPLY_MS = 4000;

interface Hall {
  records: ChatRecord[];
  lineCount: number;
  /** Until when the cast talks. It ends, so that time can be skipped; the next login starts it again. */
  talksUntil: number;
}

function newHall(world: GameWorld): Hall {
  const records = EARLIER.flatMap((talk, index) => recordsOf(talk, world.now() - (EARLIER.length - index) * MINUTE_MS));
  return { records, lineCount: 0, talksUntil: 0 };
}

export default feature<undefined, ChatCommands>({
  module: Idx.MODULE,
  answers: {
    [Idx.GET_CHAT_RECORD](_state, { targetType }, player) {
      const { world } = player;
      startTalk(world);
      return targetType === 'CORPS' ? guildTalk(player) : world.shared(newHall).records;
    },
    [Idx.COMMAND_SEND](_state, { message: { channel, content }, other }, player) {
      const { world } = player;
      if (player.stateOf(playerFeature).playerVo.block) refuse('您已被禁言');
      say(world, { ...speakerOf(player), channel, content, chat2Other: other ? { id: other } : null });
      if (channel === WORLD) player.tell('CHAT');
      const turn = world.shared(newHall).lineCount;
      const listeners = isOfGuild(channel) ? (guildOf(player)?.company.seats ?? []) : CAST;
      const talkers = listeners.flatMap(({ id }) => castMember(id) ?? []);
      const member = other ? castMember(other) : talkers[turn % talkers.length];
      if (!member) return {};
      const reply = {
        channel,
        content: `@${player.name} ${REPLIES[turn % REPLIES.length]}`,
        chat2Other: { id: player.id },
      };
      world.at(world.now() + REPLY_MS, () => say(world, { ...speakerOf(member), ...reply }));
      return {};
    },
    [Idx.COMMAND_SEND_CARD_MSG](_state, { type, channelId, params }, player) {
      say(player.world, { ...speakerOf(player), channel: channelId, content: '', type, params });
    },
  },
});

/** How a chat line names its speaker. */
export function speakerOf(speaker: Player | CastMember) {
  const isCast = speaker instanceof CastMember;
  const { id, name, level, icon, iconOutLine, title, boundary } = isCast ? speaker.baseVo : baseVoOf(speaker);
  const bubbles = isCast ? iconOutLine : speaker.stateOf(playerFeature).playerVo.chatBubble;
  return { id, name, level, photoId: icon, frameId: iconOutLine, titleId: title, bubbles, boundary };
}

/** Says a line or a card to everybody; in the guild's channel to those of the speaker's guild. */
export function say(world: GameWorld, line: Omit<ChatRecord, 'date'>): void {
  const record = { type: 'NORMAL', date: world.now(), ...line };
  seeCast(world, line.id ?? '');
  if (isOfGuild(line.channel)) {
    const guild = guildOf({ id: line.id ?? '', world });
    guild?.talk.push(record);
    guild?.company.push(Idx.MODULE, Idx.PUSH_CHAT, record);
    return;
  }
  keep(world, record);
  pushToAll(world, Idx.PUSH_CHAT, record);
}

/** Tells everybody a notice, by its row of `PostLO`. */
export function announce(world: GameWorld, postId: number, data: PostValues): void {
  for (const record of noticeRecords(postId, data, world.now())) keep(world, record);
  pushToAll(world, Idx.PUSH_POST, { id: postId, content: data });
}

export function mute(player: Player, block: boolean): void {
  player.stateOf(playerFeature).playerVo.block = block;
  pushToAll(player.world, Idx.PUSH_BLOCK, { identities: [player.id], block });
}

function isOfGuild(channel: number): boolean {
  return ChannelConfigLO.get(channel)?.targetType === 'CORPS';
}

function guildTalk(player: Player): ChatRecord[] {
  const guild = guildOf(player);
  if (guild?.hasPast && guild.talk.length === 0) {
    const speakers = guild.company.seats.flatMap(({ id }) => castMember(id) ?? []);
    for (const [index, content] of IN_GUILD.entries()) {
      const speaker = speakers[index];
      const date = player.world.now() - (IN_GUILD.length - index) * 600_000;
      if (speaker) guild.talk.push({ ...speakerOf(speaker), type: 'NORMAL', channel: GUILD, content, date });
    }
  }
  return guild?.talk.slice(-KEPT) ?? [];
}

function startTalk(world: GameWorld): void {
  const hall = world.shared(newHall);
  if (hall.talksUntil > world.now()) return;
  hall.talksUntil = world.now();
  for (const talk of LATER) {
    hall.talksUntil += PAUSE_MS;
    world.at(hall.talksUntil, () => {
      if ('says' in talk) say(world, lineOf(talk));
      else announce(world, talk.postId, valuesOf(talk));
    });
  }
}

function recordsOf(talk: Talk, date: number): ChatRecord[] {
  return 'says' in talk
    ? [{ ...lineOf(talk), type: 'NORMAL', date }]
    : noticeRecords(talk.postId, valuesOf(talk), date);
}

function lineOf({ by, says }: { by: number; says: string }) {
  return { ...speakerOf(castAt(by)), channel: WORLD, content: says };
}

function valuesOf({ by, data }: { by: number; data: object }): PostValues {
  return { player: [{ name: castAt(by).name }], ...data };
}

/** The history has a notice once for each of its channels. */
function noticeRecords(postId: number, params: PostValues, date: number): ChatRecord[] {
  const channels = (PostLO.get(postId)?.show ?? '').split(',').map(Number);
  return channels
    .filter((id) => id > 0)
    .map((channel) => ({ type: 'POST', postId, channel, params, content: '', date }));
}

function castAt(place: number): CastMember {
  return CAST[place] ?? refuse('查无此人');
}

function keep(world: GameWorld, record: ChatRecord): void {
  const hall = world.shared(newHall);
  hall.lineCount++;
  hall.records = [...hall.records, record].slice(-KEPT);
}

function pushToAll(world: GameWorld, push: number, value: object): void {
  for (const player of world.allPlayers()) player.push(Idx.MODULE, push, value);
}
