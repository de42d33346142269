import { component } from '#engine/scene/ClassRegistry';
import type { Avatar } from '#model/player/view/PlayerHead';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { button, column, countdown, image, label, redDot, view } from '#ui/layout/pieces';

export interface ShownPacket {
  sender: (Avatar & { name: string }) | undefined;
  /** What becomes of it, or is left of it. */
  note: string;
  endTime: number;
  /** "领取". */
  verb: string;
  onTap(): void;
}

const GalaEnvelopItemH = bind(
  CBaseView,
  {
    bgImg: image('gala_packet', { x: 0, y: 0, w: 640, h: 144 }),
    avatar: view(() => PlayerHead, { scale: 0.9 }),
    textBox: column(
      { w: 312, align: 'start', gap: 6 },
      {
        envNameTF: label('', { w: 312, align: 'left', size: TypeSize.large, ...ON_PICTURE }),
        noteTF: label('', { w: 312, align: 'left', color: '#ffe2a0' }),
        freshTF: countdown('红包有效时间：$1', { w: 312, align: 'left', size: TypeSize.small, color: Look.deepPaper }),
      },
    ),
    clickBtn: button('领取', { w: 144, skin: 'btn_yellow' }, { redImg: redDot({ wtop: 6, wright: 14 }) }),
  },
  { flow: 'row', gap: 16, w: 640, h: 144 },
);

/** A red packet that can be drawn from, or one of the player's own that is still to be sent. */
@component('GalaEnvelopItem')
export class GalaEnvelopItem extends GalaEnvelopItemH {
  private packet: ShownPacket | undefined;

  override onShow(): void {
    this.addClick(this.clickBtn, () => this.packet?.onTap(), true);
  }

  setData(packet: ShownPacket): void {
    this.packet = packet;
    this.avatar.setAvatar(packet.sender);
    this.envNameTF.text = `${packet.sender?.name ?? '神秘人'}的红包`;
    this.noteTF.text = packet.note;
    this.freshTF.set(packet.endTime);
    this.clickBtn.text = packet.verb;
  }
}
