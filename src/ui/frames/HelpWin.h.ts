import { CBaseWin } from '../base/CBaseWin';
import { bind } from '../layout/bind';
import { richText, scroll, title } from '../layout/pieces';

export const HelpWinH = bind(CBaseWin, {
  nameTF: title(),
  panel: scroll({ h: 200 }, { descHtml: richText('', { w: 552 }) }),
});
