import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, column, scroll, view } from '#ui/layout/pieces';
import { tipsText, tipsTitle } from '#ui/tips/pieces';
import { ItemHeadView } from '../cell/ItemHeadView';

const WIDTH = 448;

export const RewardViewH = bind(
  CBaseView,
  {
    headView: view(() => ItemHeadView, { w: WIDTH }),
    descHtml: tipsText({ w: WIDTH - 16 }),
    panel: scroll(
      { w: WIDTH, gap: 12 },
      {
        attrBox: column(
          { gap: 0 },
          { attrTitleTF: tipsTitle('基础属性', { h: 48 }), attrRows: box({ w: WIDTH, h: 0 }) },
        ),
        box: column({ gap: 0 }, { wayTitleTF: tipsTitle('获取途径', { h: 48 }), wayRows: box({ w: WIDTH, h: 0 }) }),
      },
    ),
  },
  { frame: 'tips', w: WIDTH + 48, gap: 12 },
);
