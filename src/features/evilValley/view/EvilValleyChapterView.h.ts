import { AttemptsLine } from '#features/mall/view/AttemptsLine';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { milestoneBar } from '#model/claim/pieces';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, box, column, image, label, medalButton, repeat, row, view } from '#ui/layout/pieces';
import { EvilValleyBlockItem } from './EvilValleyBlockItem';

export const EvilValleyChapterViewH = bind(
  CBaseView,
  {
    mapBox: box({ sidedAlign: 0 }, { bgImg: image('', { x: 0, y: 0 }) }),
    blockBox: repeat(() => EvilValleyBlockItem, { flow: 'box', x: 0, y: 0, w: 640, h: 720 }),
    headBox: backed(
      row(
        { wtop: 8, wcenterX: 0, w: 624, h: 168, gap: 8, pad: [8, 16, 8, 24] },
        {
          totalBox: column(
            { w: 112, gap: 8 },
            { totalImg: image('img_common_xx02', { w: 56, h: 56 }), totalStarTF: label('', { color: Look.cinnabar }) },
          ),
          achievementBar: milestoneBar({ w: 448, pitch: 120 }),
        },
      ),
      LookPicture.card,
    ),
    vitalityLine: view(() => AttemptsLine, { wleft: 0, wbottom: 136 }),
    buttonBox: row(
      { wcenterX: 0, wbottom: 24, gap: 16, live: true },
      {
        shopBtn: medalButton('商店', { emblem: 'shop' }),
        rankBtn: medalButton('排行', { emblem: 'podium-winner' }),
        achievementBtn: medalButton(
          '成就',
          { emblem: 'bronze-cup' },
          { rankRedPoint: redPoint(RedPointId.EVILVALLEY_RANK) },
        ),
        previewConditionBtn: medalButton('目标', { emblem: 'archery-target' }),
        lineupBtn: medalButton('阵容', { emblem: 'three-friends' }),
        sweepBtn: medalButton('扫荡', { emblem: 'broom' }),
      },
    ),
  },
  { w: 640, h: 1000 },
);
