import { App } from '#framework/App';
import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { VipCustomerWin } from './view/VipCustomerWin';

export const hints: Hints = {
  windows: {
    VipCustomerWin: journey('main', () =>
      App.gui.openUI(VipCustomerWin, undefined, false, true, null, {
        wxAccount: 'wulin',
        qrCodeImg: '',
        avatarImg: '',
      }),
    ),
  },
};
