import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { column, label, progress } from '#ui/layout/pieces';
import { background, cornerButton, gameName, licence, paperStrip, swordsman } from '../../view/loginPieces';

export const LoadingSceneH = bind(CBaseScene, {
  bgImg: background(),
  swordsmanBox: swordsman(),
  gameNameTF: gameName(),
  cornerBox: column(
    { gap: 16, wright: 24, wtop: 24, live: true },
    { customerBtn: cornerButton('客服'), cacheBtn: cornerButton('修复') },
  ),
  paperImg: paperStrip(240),
  loadBox: column(
    { gap: 24, wbottom: 120, wcenterX: 0 },
    { descTF: label('', { w: 640, stroke: Look.paper }), rateBar: progress({ w: 560 }) },
  ),
  copsHtml: licence(),
});
