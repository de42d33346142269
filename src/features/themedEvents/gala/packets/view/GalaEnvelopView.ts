import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import { openActivity } from '#features/lottery/common/openActivity';
import type { Id } from '#framework/requests/Commands';
import { ActivityBanner, type BannerLook } from '#model/cell/ActivityBanner';
import { PlayerModule } from '#model/player/PlayerModule';
import { HelperBtn } from '#ui/frames/HelperBtn';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { column, emptyState, label, list, row, tabs, view } from '#ui/layout/pieces';
import { EventTab } from '../../../shared/EventTab';
import { ChargeRedPacketParser, sharesDrawn } from '../ChargeRedPacketParser';
import { GalaEnvelopItem, type ShownPacket } from './GalaEnvelopItem';
import { GalaEnvelopRecordWin } from './GalaEnvelopRecordWin';

enum GalaEnvelopListType {
  AllRedPacketList,
  MyRedPacketList,
}

const EMPTY = {
  [GalaEnvelopListType.AllRedPacketList]: '手慢了，红包已被领取完毕',
  [GalaEnvelopListType.MyRedPacketList]: '暂无红包',
};

const hint = (text: string) => label(text, { w: 536, align: 'left', size: TypeSize.small, color: Look.fadedInk });

const GalaEnvelopViewH = bind(
  EventTab,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    tabBar: tabs(['红包列表', '我的红包']),
    envList: list(() => GalaEnvelopItem, { gap: 12 }),
    emptyView: emptyState(),
    hintBox: row(
      { w: 640, gap: 16 },
      {
        hintLines: column(
          { gap: 4 },
          {
            chargeTF: hint('充值任意金额、使用代金券可触发薪火相传'),
            voucherTF: hint('购买代金券不使用不触发薪火相传'),
          },
        ),
        helpBtn: view(() => HelperBtn, {}, { helpId: 'GALA_ENVELOP_HELP' }),
      },
    ),
  },
  { w: 640, h: 1000, gap: 12 },
);

/** The red packets of all players, and those that the player has yet to send. */
@component('GalaEnvelopView')
export class GalaEnvelopView extends GalaEnvelopViewH {
  private shown = GalaEnvelopListType.AllRedPacketList;

  override onInit(): void {
    this.banner.timeTF.setTemplate('活动倒计时：$1');
  }

  override regView(): void {
    super.regView();
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshActivityGlobalInfo, this.redraw);
  }

  override onShow(): void {
    this.tabBar.selectHandler = (index) => {
      this.shown = index;
      this.redraw();
      this.envList.scrollTo(0);
    };
  }

  override onSelectShow(uiId: string, look?: BannerLook): void {
    this.shown = GalaEnvelopListType.AllRedPacketList;
    this.tabBar.selectIndex = this.shown;
    super.onSelectShow(uiId, look);
  }

  protected override redraw(): void {
    const { parser } = this;
    this.banner.show({ ...this.look, slogan: '一人有喜，满座同沾', endTime: parser?.endTime });
    this.tabBar.redDots = [!!parser?.openPackets.length, !!parser?.ownPackets.length];
    const packets = parser ? this.packetsOf(parser) : [];
    this.envList.array = packets;
    this.emptyView.text = EMPTY[this.shown];
    this.emptyView.visible = packets.length === 0;
  }

  private packetsOf(parser: ChargeRedPacketParser): ShownPacket[] {
    if (this.shown === GalaEnvelopListType.MyRedPacketList) {
      return parser.ownPackets.map(([id, packet]) => ({
        sender: PlayerModule.ins.vo,
        note: '发出后众人可抢',
        endTime: parser.sentUntil(packet),
        verb: '发送',
        onTap: () => parser.send(id, this.recordOf(id)),
      }));
    }
    return parser.openPackets.map((packet) => ({
      sender: packet.drawPlayers?.[packet.playerId],
      note: `尚余${packet.count - sharesDrawn(packet)}/${packet.count}份`,
      endTime: parser.drawnUntil(packet),
      verb: '领取',
      onTap: () => parser.draw(packet.id, this.recordOf(packet.id)),
    }));
  }

  private get parser(): ChargeRedPacketParser | undefined {
    return openActivity(this.uiId, ChargeRedPacketParser);
  }

  /** A handler for a tap, which shows who has drawn how much. */
  private recordOf(packetId: Id): () => void {
    return ifStillHere(() => GalaEnvelopRecordWin.openUI(this.uiId, packetId));
  }
}
