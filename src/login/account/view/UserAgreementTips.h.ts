import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { column, scroll, title } from '#ui/layout/pieces';

export const UserAgreementTipsH = bind(CBaseWin, {
  nameTxt: title('用户协议'),
  textPanel: scroll({ h: 720, pad: 16 }, { textBox: column({ w: 528, live: true }) }),
});
