import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { column, image, label, progress, row, title } from '#ui/layout/pieces';

export const HotUpdateSceneH = bind(CBaseScene, {
  bgImg: image('', { wcenterX: 0, wcenterY: 0 }),
  gameNameTF: title('江湖', { size: 136, color: Look.ink, stroke: Look.paper, wtop: 168, wcenterX: 0 }),
  paperImg: image('ui_card', { w: 760, h: 344, wbottom: -120, wcenterX: 0, alpha: 0.9, stretch: true }),
  updateBox: column(
    { gap: 16, wbottom: 56, wcenterX: 0 },
    {
      infoTF: label('', { w: 640, size: 28, stroke: Look.paper }),
      rateBar: progress({ w: 560 }),
      numberBox: row(
        { gap: 16 },
        {
          rateTF: label('0%', { w: 160, align: 'left', stroke: Look.paper }),
          totalTF: label('', { w: 384, align: 'right', stroke: Look.paper }),
        },
      ),
    },
  ),
});
