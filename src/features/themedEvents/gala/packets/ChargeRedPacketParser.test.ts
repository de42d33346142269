import { expect, test } from 'vitest';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { PlayerModule } from '#model/player/PlayerModule';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { ChargeRedPacketBaseConfigLO } from '#tables/gala/ChargeRedPacketBaseConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { useTables } from '#test/useTables';
import { ChargeRedPacketParser } from './ChargeRedPacketParser';
import type { PacketContent, SentPacket } from './records';

const ME = 'D';

function startPackets(content: PacketContent): ChargeRedPacketParser {
  useTables(
    rows(ChargeRedPacketBaseConfigLO, [{ id: 1, expireTime: 30, drawTime: 60 }]),
    rows(ActivityTypeConfigLO, []),
    rows(UiSettingLO, []),
  );
  PlayerModule.ins.onInit({ playerVo: { id: ME } as never });
  const parser = new ChargeRedPacketParser();
  const now = TimerMgr.time;
  parser.init({ id: 1, startTime: now, rewardTime: now, endTime: now + DateUtil.ONE_DAY, content });
  return parser;
}

function packetOf(id: string, drawers: string, more: Partial<SentPacket> = {}): SentPacket {
  const players = [...drawers].map((name) => [name, { id: name, name } as PlayerBaseVo]);
  return {
    id,
    playerId: 'A',
    draws: Object.fromEntries([...drawers].map((name) => [name, 8])),
    drawPlayers: Object.fromEntries([...players, ['A', { id: 'A' }]]),
    remainAmount: 9,
    count: 5,
    minAmount: 1,
    maxAmount: 9,
    sendTime: TimerMgr.time,
    ...more,
  };
}

test('a packet is open to the player while it has shares, they have drawn none, and its time lasts', () => {
  const packets = [
    packetOf('last share', 'ABCE'),
    packetOf('empty', 'ABCEF'),
    packetOf('drawn', 'AD'),
    packetOf('over', 'A', { sendTime: TimerMgr.time - DateUtil.ONE_HOUSE }),
  ];
  const parser = startPackets({ records: Object.fromEntries(packets.map((packet) => [packet.id, packet])) });
  expect(parser.openPackets.map(({ id }) => id)).toEqual(['last share']);
  expect(parser.getRedPacketDetail('over')).toBeUndefined();
  expect(parser.getRecordDrawList(packetOf('', 'BCAD')).map(({ player }) => player.id)).toEqual(['A', 'D', 'B', 'C']);
});

test('a packet of the player waits until it is sent; news never take drawers away, and a new day keeps what waits', () => {
  const own = () => ({ money: 600, createTime: TimerMgr.time, used: false });
  const parser = startPackets({ info: { redPackets: { 7: own(), 8: own() } } });
  parser.updateActivityOperate({}, 7);
  expect(parser.ownPackets.map(([id]) => id)).toEqual(['8']);

  parser.updateActivityGlobalInfoChange(packetOf('8', 'DB', { playerId: ME }));
  parser.updateActivityGlobalInfoChange(packetOf('8', 'D', { playerId: ME }));
  expect([parser.ownPackets, Object.keys(parser.getRedPacketDetail('8')?.draws ?? {})]).toEqual([[], ['D', 'B']]);

  parser.updateActivityInfo({ redPackets: { 9: own() } });
  expect([parser.ownPackets.length, !!parser.getRedPacketDetail('8')]).toEqual([1, true]);
  parser.updateZoreActivityInfo({ redPackets: { 9: own(), 10: own() } });
  expect([parser.ownPackets.length, !!parser.getRedPacketDetail('8')]).toEqual([2, true]);
  parser.updateZoreActivityInfo({ info: { redPackets: { 9: own() } }, records: {} });
  expect([parser.ownPackets.length, !!parser.getRedPacketDetail('8')]).toEqual([1, false]);
  parser.updateActivityGlobalInfoChange(packetOf('8', 'D'));
  parser.updateZoreActivityInfo({});
  expect([parser.ownPackets.length, !!parser.getRedPacketDetail('8')]).toEqual([0, false]);
});
