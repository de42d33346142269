import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import type { ActivityRecord } from '#features/activity/records';
import { App } from '#framework/App';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { DateUtil } from '#framework/time/DateUtil';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { PlayerModule } from '#model/player/PlayerModule';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { ChargeRedPacketBaseConfigLO } from '#tables/gala/ChargeRedPacketBaseConfigLO';
import type { OwnPacket, PacketContent, PacketInfo, PacketSent, SentPacket, ShareDrawn } from './records';

export const sharesDrawn = ({ draws }: SentPacket): number => Object.keys(draws ?? {}).length;

/** Red packets: each charge earns one, which has to be sent in time, and of what was sent everybody may draw a share. */
export class ChargeRedPacketParser extends BaseActivityParser<PacketContent> {
  private readonly nextExpiry = new Deadline();

  override init(record: ActivityRecord<PacketContent>): void {
    super.init(record);
    this.awaitExpiry();
  }

  override disposeObj(): void {
    this.nextExpiry.clear();
    super.disposeObj();
  }

  get baseConfigLo() {
    return ChargeRedPacketBaseConfigLO.get(this.activityId);
  }

  getRedPacketDetail(id: Id): SentPacket | undefined {
    return this.content.records?.[id];
  }

  /** The packets that still have a share for the player. */
  get openPackets(): SentPacket[] {
    const me = PlayerModule.ins.id;
    return Object.values(this.content.records ?? {}).filter(
      (packet) =>
        !(me in (packet.draws ?? {})) && sharesDrawn(packet) < packet.count && !isPast(this.drawnUntil(packet)),
    );
  }

  /** The packets that the player has yet to send, by their ids. */
  get ownPackets(): [id: Id, packet: OwnPacket][] {
    return Object.entries(this.content.info?.redPackets ?? {}).filter(
      ([, packet]) => !packet.used && !isPast(this.sentUntil(packet)),
    );
  }

  drawnUntil({ sendTime }: SentPacket): number {
    return Math.min(this.endTime, sendTime + (this.baseConfigLo?.drawTime ?? 0) * DateUtil.ONE_MINUE);
  }

  sentUntil({ createTime }: OwnPacket): number {
    return Math.min(this.endTime, createTime + (this.baseConfigLo?.expireTime ?? 0) * DateUtil.ONE_MINUE);
  }

  /** The players who have drawn, and how much: the sender first, then the player, then the others as they came. */
  getRecordDrawList({ playerId, draws, drawPlayers }: SentPacket): { player: PlayerBaseVo; amount: number }[] {
    const ranks = [PlayerModule.ins.id, playerId];
    const rankOf = ({ player }: { player: PlayerBaseVo }) => ranks.map(String).lastIndexOf(`${player.id}`);
    return Object.entries(draws ?? {})
      .flatMap(([id, amount]) => {
        const player = drawPlayers?.[id];
        return player ? [{ player, amount }] : [];
      })
      .sort((a, b) => rankOf(b) - rankOf(a));
  }

  draw(packetId: Id, onDone: () => void): void {
    if (this.isOpen()) ActivityNetCmd.ins.drawItemReward(this.activityId, packetId, onDone);
  }

  send(packetId: Id, onDone: () => void): void {
    if (this.isOpen()) ActivityNetCmd.ins.operate(this.activityId, packetId, null, onDone);
  }

  override upDateRed(): boolean {
    return this.setRed(this.isOpen() && (this.ownPackets.length > 0 || this.openPackets.length > 0));
  }

  override updateAcitivityDraw({ rewardResults, additional: packet }: ShareDrawn, [onDone]: [(() => void)?]): void {
    RewardListScene.openTips(rewardResults);
    if (packet && this.getRedPacketDetail(packet.id)) this.keep(packet);
    this.follow();
    onDone?.();
  }

  override updateActivityOperate(sent: PacketSent | null, packetId: Id): void {
    this.markSent(packetId);
    RewardListScene.openTips(sent?.rewards);
    this.follow();
  }

  /** The player's own part alone, or the whole content. */
  override updateActivityInfo(value: PacketContent | PacketInfo): void {
    if ('info' in value || 'records' in value) this.Vo.content = value;
    else this.content.info = value as PacketInfo;
    this.follow();
  }

  /** An empty new day leaves nothing of the last one. */
  override updateZoreActivityInfo(value: PacketContent | PacketInfo): void {
    if (Object.keys(value).length === 0) this.Vo.content = {};
    this.updateActivityInfo(value);
  }

  /** A player has sent a packet or drawn a share. */
  override updateActivityGlobalInfoChange(packet: SentPacket | null): void {
    if (!packet?.id) return;
    const known = this.getRedPacketDetail(packet.id);
    const [before, now] = [known ? sharesDrawn(known) : -1, sharesDrawn(packet)];
    if (now > before) this.keep(packet);
    else if (now < before) App.log.warn(`红包${packet.id}数量异常增加: ${before} → ${now}`);
    if (!known && isSameId(packet.playerId, PlayerModule.ins.id)) this.markSent(packet.id);
    this.follow();
  }

  private keep(packet: SentPacket): void {
    this.content.records = { ...this.content.records, [packet.id]: packet };
  }

  private markSent(packetId: Id): void {
    const own = this.content.info?.redPackets?.[packetId];
    if (own) own.used = true;
  }

  private follow(): void {
    this.awaitExpiry();
    this.upDateRed();
  }

  /** Forgets what is over, and waits for the next packet to end. */
  private awaitExpiry(): void {
    const { info, records = {} } = this.content;
    const own = info?.redPackets ?? {};
    const ends: number[] = [];
    const isOver = (end: number) => {
      if (isPast(end)) return true;
      ends.push(end);
      return false;
    };
    for (const [id, packet] of Object.entries(records)) if (isOver(this.drawnUntil(packet))) delete records[id];
    for (const [id, packet] of Object.entries(own)) if (!packet.used && isOver(this.sentUntil(packet))) delete own[id];
    this.nextExpiry.clear();
    if (ends.length === 0) return;
    this.nextExpiry.set(Math.min(...ends), () => {
      this.follow();
      ActivityModule.ins.notifyActivityMainChange();
    });
  }
}

const isPast = (time: number) => time <= TimerMgr.time;
