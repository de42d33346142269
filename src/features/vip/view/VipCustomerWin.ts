import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { CustomerInfo } from '#framework/launch/ChannelConfig';
import { Fs } from '#framework/native/Fs';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, button, column, image, label, row, stack, title } from '#ui/layout/pieces';
import type { NXImage } from '#ui/widgets/NXImage';
import { RemoteBgLoader } from '#ui/widgets/RemoteBgLoader';
import { VipCustomerMgr } from '../VipCustomerMgr';

const VipCustomerWinH = bind(CBaseWin, {
  titleTF: title('专属客服'),
  contactBox: row(
    { gap: 24 },
    {
      avatarImg: image('', { w: 128, h: 128 }),
      textBox: column(
        { align: 'start', gap: 8 },
        {
          greetingTF: label('少侠有事，尽管吩咐', { align: 'left', color: Look.fadedInk }),
          accountTF: label('', { w: 304, size: 36, align: 'left', color: Look.cinnabar }),
        },
      ),
    },
  ),
  codeBox: backed(stack({ w: 320, h: 320 }, { qrCodeImg: image('', { w: 272, h: 272 }) }), LookPicture.card),
  hintTF: label('扫码或复制账号，添加好友', { color: Look.fadedInk }),
  copyBtn: button('复制账号', { main: true }),
});

/** The personal contact's account, picture and code. */
@component('VipCustomerWin')
export class VipCustomerWin extends VipCustomerWinH {
  static override openUI(): void {
    const { contact } = VipCustomerMgr.ins;
    if (contact) super.openUI(contact);
    else App.tips.toast('专属客服暂未开放');
  }

  override onShow({ wxAccount, qrCodeImg, avatarImg }: CustomerInfo): void {
    this.accountTF.text = wxAccount;
    void loadOnce(this.qrCodeImg, qrCodeImg, 'testQRcode');
    void loadOnce(this.avatarImg, avatarImg, 'testAvater');
    this.addClick(this.copyBtn, this.copyAccount);
  }

  private async copyAccount(): Promise<void> {
    App.tips.toast((await Fs.copyString(this.accountTF.text)) ? '复制成功' : '这里不能复制，请记下账号');
  }
}

async function loadOnce(image: NXImage, name: string, previewName: string): Promise<void> {
  if (!image.spriteFrame) await RemoteBgLoader.showRemote(name, image, previewName);
}
