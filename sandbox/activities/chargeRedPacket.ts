import type { OwnPacket, PacketContent, SentPacket } from '#features/themedEvents/gala/packets/records';
import { hostSources } from '#framework/core/hostSources';
import type { Id } from '#framework/requests/Commands';
import { ActivityModuleIdx as Idx } from '#net/protocol/ActivityModuleIdx';
import { ChargeRedPacketBaseConfigLO } from '#tables/gala/ChargeRedPacketBaseConfigLO';
import { ChargeRedPacketRewardConfigLO } from '#tables/gala/ChargeRedPacketRewardConfigLO';
import { CAST } from '../cast/cast';
import { pushProgress, runsOf } from '../features/activity';
import { paidSince } from '../features/order';
import { baseVoOf } from '../features/player';
import { type ActivityFeature, activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { MINUTE_MS } from '../game/WorldClock';

interface Packets extends Required<PacketContent> {
  info: { accumulateMoney: number; redPackets: Record<Id, OwnPacket> };
}

/** All players draw from the same packets. */
const newRow = () => ({ lastId: 0, records: {} as Record<Id, SentPacket> });

interface Run {
  id: number;
  content: Packets;
}

type Drawer = ReturnType<typeof baseVoOf>;

/** How long it takes until one of the cast gives a packet in turn. */
const CAST_ANSWERS_MS = 20_000;
const CAST_DRAWS_EVERY_MS = 3000;
/** What members of the cast charge in turn, in fen. */
const CAST_CHARGES = [3000, 600, 12800, 600, 64800];

/** A packet with gold for a tenth of the charge, divided into shares. */
function newPacket({ id, content }: Run, packetId: Id, money: number, sender: Drawer, now: number): SentPacket {
  const steps = ChargeRedPacketRewardConfigLO.getMulti(['activityId'], [id]);
  const count = (steps.find(({ amount }) => amount >= money) ?? steps.at(-1))?.count ?? 1;
  const remainAmount = Math.max(count, Math.round(money / 10));
  const share = remainAmount / count;
  const packet: SentPacket = {
    id: packetId,
    playerId: sender.id,
    remainAmount,
    count,
    minAmount: Math.max(1, Math.floor(share / 2)),
    maxAmount: Math.ceil(share * 1.5),
    sendTime: now,
  };
  content.records[packetId] = packet;
  drawShare(packet, sender);
  return packet;
}

/** Draws a share. The last one is all that is left. */
function drawShare(packet: SentPacket, drawer: Drawer): number {
  const left = packet.count - Object.keys(packet.draws ?? {}).length;
  const { minAmount, maxAmount, remainAmount } = packet;
  const chance = Math.round(minAmount + hostSources.random() * (maxAmount - minAmount));
  const amount = left <= 1 ? remainAmount : Math.min(chance, remainAmount - (left - 1));
  packet.remainAmount -= amount;
  packet.draws = { ...packet.draws, [drawer.id]: amount };
  packet.drawPlayers = { ...packet.drawPlayers, [drawer.id]: drawer };
  return amount;
}

const isEmpty = ({ draws = {}, count }: SentPacket) => Object.keys(draws).length >= count;

function tell(id: number, packet: SentPacket, world: GameWorld): void {
  for (const { player } of runsOf(world, redPackets, id)) {
    player.push(Idx.MODULE, Idx.PUSH_GLOBAL_INFO_CHANGE, { [id]: packet });
  }
}

/** The cast draws, one after the other, until nothing is left. */
function letCastDraw(id: number, packet: SentPacket, world: GameWorld, next = 0): void {
  const member = CAST[next];
  if (!member || isEmpty(packet)) return;
  world.at(world.now() + CAST_DRAWS_EVERY_MS, () => {
    if (isEmpty(packet)) return;
    drawShare(packet, member.baseVo);
    tell(id, packet, world);
    letCastDraw(id, packet, world, next + 1);
  });
}

function forgetOld({ id, content: { records } }: Run, now: number): void {
  const minutes = ChargeRedPacketBaseConfigLO.get(id)?.drawTime ?? 0;
  for (const packet of Object.values(records)) {
    if (packet.sendTime + minutes * MINUTE_MS <= now) delete records[packet.id];
  }
}

const nextId = ({ id }: Run, { world }: Player) => id * 1000 + ++world.shared(newRow).lastId;

/** Gives the player a packet to send for a charge in fen. */
function earnPacket(run: Run, money: number, player: Player): void {
  run.content.info.redPackets[nextId(run, player)] = { money, createTime: player.world.now(), used: false };
}

function castSends(run: Run, player: Player, sentAgo = 0): SentPacket {
  const packetId = nextId(run, player);
  const serial = player.world.shared(newRow).lastId;
  const sender = CAST[(serial * 7) % CAST.length] ?? CAST[0];
  if (!sender) throw new Error('Sandbox: there is no cast');
  const money = CAST_CHARGES[serial % CAST_CHARGES.length] ?? 600;
  return newPacket(run, packetId, money, sender.baseVo, player.world.now() - sentAgo);
}

const redPackets: ActivityFeature<Packets> = activityType<Packets>({
  type: 'CHARGE_RED_PACKET',
  runs: (_id, player) => ({ days: 7, daysAgo: player.stages.has('veteran') ? 2 : 0, repeats: true }),
  content(id, player) {
    const { records } = player.world.shared(newRow);
    const content: Packets = { info: { accumulateMoney: 0, redPackets: {} }, records };
    const run = { id, content };
    forgetOld(run, player.world.now());
    if (Object.keys(records).length > 0) return content;
    for (const minutesAgo of [40, 25, 5]) castSends(run, player, minutesAgo * MINUTE_MS);
    return content;
  },
  veteran: (run, player) => earnPacket(run, paidSince(player.world.now(), player), player),
  hears(run, { what, amount }, player) {
    if (what !== 'MONEY_SPENT') return;
    run.content.info.accumulateMoney += amount;
    earnPacket(run, amount, player);
    pushProgress(player, run.id, run.content.info);
  },
  operate(run, { itemId }, player) {
    const own = run.content.info.redPackets[itemId ?? 0] ?? refuse(ErrorCode.NOT_FOUND);
    if (own.used) refuse('红包已经发出');
    own.used = true;
    const sender = baseVoOf(player);
    const packet = newPacket(run, itemId ?? 0, own.money, sender, player.world.now());
    const { world } = player;
    tell(run.id, packet, world);
    letCastDraw(run.id, packet, world);
    world.at(world.now() + CAST_ANSWERS_MS, () => tell(run.id, castSends(run, player), world));
    return { rewards: player.give(`0_1_${packet.draws?.[sender.id]}`) };
  },
  draw({ id, content }, { itemId }, player) {
    const packet = content.records[itemId ?? 0] ?? refuse('红包已过期');
    if (player.id in (packet.draws ?? {})) refuse('已经领取过了');
    if (isEmpty(packet)) refuse('手慢了，红包已被领取完毕');
    const amount = drawShare(packet, baseVoOf(player));
    tell(id, packet, player.world);
    return { rewardResults: player.give(`0_1_${amount}`), additional: packet };
  },
  newDay(run, player) {
    const now = player.world.now();
    forgetOld(run, now);
    // The packets are shared by all players, so the first one whose day begins has the cast send them.
    if (Object.values(run.content.records).some(({ sendTime }) => sendTime === now)) return;
    for (let sent = 0; sent < 3; sent++) castSends(run, player);
  },
});
export default redPackets;
