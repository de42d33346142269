import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { column, label, progress, row } from '#ui/layout/pieces';
import { background, gameName, paperStrip } from '../../view/loginPieces';

export const HotUpdateSceneH = bind(CBaseScene, {
  bgImg: background(),
  gameNameTF: gameName(),
  paperImg: paperStrip(224),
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
