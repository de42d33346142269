import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { column, image, row, scroll, stack } from '#ui/layout/pieces';
import { tipsLabel, tipsText, tipsTitle } from '#ui/tips/pieces';

const WIDTH = 544;

export const LevelTipsH = bind(
  CBaseView,
  {
    headBox: row(
      { w: WIDTH, justify: 'start' },
      {
        iconBox: stack({ w: 96, h: 96 }, { kImg: image('', { w: 96, h: 96 }), iconImg: image('', { w: 72, h: 72 }) }),
        textBox: column(
          { align: 'start', gap: 8 },
          { nameTF: tipsTitle('', { align: 'left' }), levelTF: tipsLabel('', { align: 'left' }) },
        ),
      },
    ),
    descHtml: tipsText({ w: WIDTH }),
    lineImg: image('img_fgx', { w: WIDTH, h: 8 }),
    listTF: tipsTitle('各等级效果', { size: 24 }),
    panel: scroll({ h: 200, gap: 0 }),
  },
  { frame: 'tips', w: WIDTH + 48, gap: 12 },
);
