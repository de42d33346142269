import { SkipBox } from '#battle/view/room/SkipBox';
import { AttemptsLine } from '#features/mall/view/AttemptsLine';
import { RankTopItem } from '#features/ranking/view/RankTopItem';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { CostItemComp } from '#model/cell/CostItemComp';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { newsSpace, redPoint, seasonPlate } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { BACKDROP, Look, LookPicture, TypeSize } from '#ui/layout/look';
import { box, button, closeButton, column, image, label, list, medalButton, row, view } from '#ui/layout/pieces';
import { AbaittoirPlayerItem } from './AbaittoirPlayerItem';

/** The podium stands before the backdrop, what follows it on paper. */
const SHEET = { wcenterX: 0, wtop: 484, wbottom: 144, w: 640 };

const OWN_FIGURE = { x: 0, y: 0, scale: 0.7 };

const place = (x: number, y: number) => view(() => RankTopItem, { x, y });

export const AbattoirSceneH = bind(
  CBaseScene,
  {
    bgImg: image('backdrop_jianzhong_1', { x: 0, y: 0, ...BACKDROP }),
    sheetImg: image(LookPicture.window, { ...SHEET, stretch: true }),
    titleView: view(() => CommonFullTitle),
    newsBox: newsSpace(),
    timeBox: seasonPlate(),
    podiumBox: box({ w: 560, h: 324 }, { topTwo: place(-148, -14), topThree: place(220, -14), topOne: place(36, 10) }),
    // The player's own figure, which looks up to the podium whatever the player's place is.
    ownBox: box({ wcenterX: -298, wtop: SHEET.wtop - 4, w: 8, h: 8 }, { uiRole: view(() => RoleSpineAni, OWN_FIGURE) }),
    stageBox: row(
      { w: 560, h: 72, gap: 16 },
      {
        rankBox: column(
          { w: 240, gap: 0, align: 'start' },
          {
            curRankTF: label('', { w: 240, align: 'left', size: TypeSize.large }),
            targetTF: label('', { w: 240, align: 'left', size: TypeSize.small, color: Look.fadedInk }),
          },
        ),
        skipBox: view(() => SkipBox),
        rewardBtn: button('成就', { w: 128 }, { rewardRed: redPoint(RedPointId.ABATTOIR_DAILY) }),
      },
    ),
    ladderList: list(() => AbaittoirPlayerItem, { w: 560, fill: false, empty: '修罗场中一时无人应战，换一批试试' }),
    stateBox: row(
      { w: 560, h: 108, gap: 16 },
      {
        attemptsLine: view(() => AttemptsLine, { w: 288 }),
        refreshBox: column(
          { w: 240, gap: 0 },
          {
            refreshRow: row(
              { w: 240, h: 72, gap: 8 },
              {
                refreshBtn: button('换一批', { w: 128 }),
                limitTF: label('', { w: 104, size: TypeSize.small, color: Look.fadedInk }),
              },
            ),
            refreshCost: view(() => CostItemComp),
          },
        ),
      },
    ),
    buttonBox: row(
      { h: 176, gap: 24 },
      {
        closeBtn: closeButton(),
        rankBtn: medalButton('排行', { emblem: 'podium-winner' }),
        rankRewardBtn: medalButton('奖励', { emblem: 'bronze-cup' }),
        lineupBtn: medalButton('阵容', { emblem: 'sword-brandish' }),
        logBtn: medalButton('战报', { emblem: 'scroll-brush' }),
        storeBtn: medalButton('商店', { emblem: 'shop' }),
      },
    ),
  },
  { gap: 8, pad: 0 },
);
