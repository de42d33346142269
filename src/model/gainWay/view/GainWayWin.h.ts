import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, repeat, richText, scroll, title, view } from '#ui/layout/pieces';
import { ItemHeadView } from '../../cell/ItemHeadView';
import { GainWayItem } from './GainWayItem';

export const GainWayWinH = bind(
  CBaseWin,
  {
    titleTF: title('获取途径'),
    headView: view(() => ItemHeadView),
    descHtml: richText('', { w: 528, color: Look.fadedInk }),
    wayPanel: scroll({ h: 96 }, { wayBox: repeat(() => GainWayItem, { gap: 8 }) }),
    noWayTF: label('此物可遇不可求', { over: true, color: Look.fadedInk }),
  },
  { pad: [104, 40, 64, 40] },
);
