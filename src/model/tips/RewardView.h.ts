import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, column, label, richText, view } from '#ui/layout/pieces';
import { ItemHeadView } from '../cell/ItemHeadView';

const WIDTH = 448;

export const RewardViewH = bind(
  CBaseView,
  {
    headView: view(() => ItemHeadView, { w: WIDTH }),
    descHtml: richText('', { w: WIDTH - 16, color: Look.fadedInk }),
    attrBox: column(
      { gap: 0 },
      { attrTitleTF: label('基础属性', { size: 28, h: 48 }), attrRows: box({ w: WIDTH, h: 0 }) },
    ),
    box: column({ gap: 0 }, { wayTitleTF: label('获取途径', { size: 28, h: 48 }), wayRows: box({ w: WIDTH, h: 0 }) }),
  },
  { frame: 'card', w: WIDTH + 48, pad: 24, gap: 12 },
);
