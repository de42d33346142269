import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { richText, scroll, title } from '#ui/layout/pieces';

export const UpdateNoticeWinH = bind(CBaseWin, {
  titleTF: title('公告'),
  tabBox: scroll({ horizontal: true, h: 80, gap: 8 }),
  panel: scroll({ h: 600, pad: 16 }, { html: richText('', { w: 528 }) }),
});
