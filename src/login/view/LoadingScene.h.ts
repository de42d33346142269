import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, column, image, label, progress, richText, title } from '#ui/layout/pieces';

export const LoadingSceneH = bind(CBaseScene, {
  bgImg: image('', { wcenterX: 0, wcenterY: 0 }),
  gameNameTF: title('江湖', { size: 136, color: Look.ink, stroke: Look.paper, wtop: 168, wcenterX: 0 }),
  cornerBox: column(
    { gap: 16, wright: 24, wtop: 24, live: true },
    {
      customerBtn: button('客服', { w: 112, h: 72, size: 24, visible: false }),
      cacheBtn: button('修复', { w: 112, h: 72, size: 24, visible: false }),
    },
  ),
  paperImg: image('ui_card', { w: 760, h: 344, wbottom: -120, wcenterX: 0, alpha: 0.9, stretch: true }),
  loadBox: column(
    { gap: 24, wbottom: 120, wcenterX: 0 },
    { descTF: label('', { w: 640, stroke: Look.paper }), rateBar: progress({ w: 560 }) },
  ),
  copsHtml: richText('', { size: 20, align: 'center', w: 656, wbottom: 40, wcenterX: 0 }),
});
