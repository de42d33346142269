import { CBaseWin } from '../base/CBaseWin';
import { bind } from '../layout/bind';
import { TypeSize } from '../layout/look';
import { richText, scroll, title } from '../layout/pieces';

export const HelpWinH = bind(CBaseWin, {
  nameTF: title(),
  panel: scroll(
    { h: 200, align: 'start', pad: [0, 16, 0, 16] },
    { descHtml: richText('', { w: 528, size: TypeSize.large }) },
  ),
});
