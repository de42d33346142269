import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import { openActivity } from '#features/lottery/common/openActivity';
import type { Id } from '#framework/requests/Commands';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { column, image, label, list, row, stack, title, view } from '#ui/layout/pieces';
import { ChargeRedPacketParser, sharesDrawn } from '../ChargeRedPacketParser';

const GalaEnvelopRecordItemH = bind(
  CBaseView,
  {
    avatar: view(() => PlayerHead, { scale: 0.6 }),
    nameTF: label('', { grow: true, fill: true, align: 'left' }),
    amountTF: label('', { w: 120, align: 'right', color: Look.cinnabar }),
    iconImg: image('', { w: 40, h: 40 }),
  },
  { flow: 'row', frame: 'card', gap: 12, pad: [0, 16, 0, 8], w: 560, h: 88 },
);

interface Drawer {
  player: PlayerBaseVo;
  amount: number;
  icon: string;
}

/** A player who has drawn a share. */
@component('GalaEnvelopRecordItem')
class GalaEnvelopRecordItem extends GalaEnvelopRecordItemH {
  setData({ player, amount, icon }: Drawer): void {
    this.avatar.setAvatar(player);
    this.nameTF.text = player.name;
    this.amountTF.text = `${amount}`;
    this.iconImg.skin = icon;
  }
}

const GalaEnvelopRecordWinH = bind(CBaseWin, {
  titleTF: title('薪火相传'),
  headBox: stack(
    { w: 560, h: 144 },
    {
      bgImg: image('gala_packet', { w: 560, h: 144, stretch: true }),
      senderBox: row(
        { w: 528, gap: 16 },
        {
          avatar: view(() => PlayerHead, { scale: 0.9 }),
          textBox: column(
            { w: 392, gap: 8 },
            {
              masterTF: label('', { w: 392, align: 'left', size: TypeSize.large, color: '#ffe2a0' }),
              getTF: label('', { w: 392, align: 'left', color: Look.paper }),
            },
          ),
        },
      ),
    },
  ),
  totalTF: label('', { color: Look.fadedInk }),
  redList: list(() => GalaEnvelopRecordItem, { h: 480, gap: 8 }),
});

/** The players who have drawn from a red packet. It stays closed while the packet isn't known yet. */
@component('GalaEnvelopRecordWin')
export class GalaEnvelopRecordWin extends GalaEnvelopRecordWinH {
  private uiId = '';
  private packetId: Id = '';

  static override openUI(uiId: string, packetId: Id): void {
    const packet = openActivity(uiId, ChargeRedPacketParser)?.getRedPacketDetail(packetId);
    if (packet?.drawPlayers?.[packet.playerId]) super.openUI(uiId, packetId);
  }

  override regView(): void {
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshActivityGlobalInfo, this.redraw);
  }

  override onRefresh(uiId: string, packetId: Id): void {
    this.uiId = uiId;
    this.packetId = packetId;
    this.redraw();
    this.redList.scrollTo(0);
  }

  private redraw(): void {
    const parser = openActivity(this.uiId, ChargeRedPacketParser);
    const packet = parser?.getRedPacketDetail(this.packetId);
    if (!parser || !packet) return;
    const sender = packet.drawPlayers?.[packet.playerId];
    this.avatar.setAvatar(sender);
    this.masterTF.text = `${sender?.name}的红包`;
    this.getTF.text = `我抢得${packet.draws?.[PlayerModule.ins.id] ?? 0}${parser.baseConfigLo?.reward?.parser?.getName() ?? ''}`;
    this.totalTF.text = `总数${Math.max(0, packet.count - sharesDrawn(packet))}/${packet.count}`;
    const icon = parser.baseConfigLo?.reward?.parser?.getShowImg(40, 40) ?? '';
    this.redList.array = parser.getRecordDrawList(packet).map((drawer) => ({ ...drawer, icon }));
  }
}
