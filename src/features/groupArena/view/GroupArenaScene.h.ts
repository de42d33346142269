import { SkipBox } from '#battle/view/room/SkipBox';
import { AttemptsLine } from '#features/mall/view/AttemptsLine';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { CostItemComp } from '#model/cell/CostItemComp';
import { milestoneBar } from '#model/claim/pieces';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { BACKDROP, Look, LookPicture, TypeSize } from '#ui/layout/look';
import {
  backed,
  button,
  closeButton,
  column,
  countdown,
  image,
  label,
  medalButton,
  repeat,
  row,
  scroll,
  view,
} from '#ui/layout/pieces';
import { GroupArenaOpponentItem } from './GroupArenaOpponentItem';
import { GroupArenaTitleItem } from './GroupArenaTitleItem';

const HEAD = 96;
const INNER = 624;

/** From the bottom up: the buttons, the player's week on paper, what an attack takes, and the opponents. */
export const GroupArenaSceneH = bind(CBaseScene, {
  bgImg: image('backdrop_xueling_1', { x: 0, y: 0, ...BACKDROP }),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }, { uiid: UiId.GROUP_ARENA }),
  stateBox: backed(
    row(
      { wcenterX: 0, wtop: HEAD + 8, w: 480, h: 88, gap: 16 },
      { levelItem: view(() => GroupArenaTitleItem), timeTF: countdown('$1', { w: 376, color: Look.paper }) },
    ),
    LookPicture.plate,
  ),
  noticeBox: backed(
    column(
      { wcenterX: 0, wbottom: 720, w: 480, h: 136, justify: 'center', live: true },
      {
        emptyTF: label('', { color: Look.paper, size: TypeSize.large }),
        nextTF: countdown('$1后进入新赛季', { color: Look.paper, size: TypeSize.large }),
      },
    ),
    LookPicture.plate,
  ),
  playerBox: repeat(() => GroupArenaOpponentItem, {
    flow: 'row',
    gap: 12,
    wcenterX: 0,
    wbottom: 544,
    w: 688,
    h: 472,
  }),
  attemptBox: row(
    { wcenterX: 0, wbottom: 460, w: 688, h: 80, gap: 8 },
    {
      attemptsLine: view(() => AttemptsLine, { w: 280 }),
      refreshBtn: button('换一批', { w: 152, h: 72 }),
      priceBox: backed(
        column(
          { w: 176, h: 48, justify: 'center', live: true },
          { refreshTF: label('', { size: TypeSize.small }), costItem: view(() => CostItemComp) },
        ),
        LookPicture.price,
      ),
    },
  ),
  sheetBox: backed(
    column(
      { wcenterX: 0, wbottom: 152, w: 688, h: 304, gap: 8, pad: [32, 32, 24, 32] },
      {
        ownBox: row(
          { w: INNER, h: 76, gap: 16, justify: 'start' },
          {
            ownTextBox: column(
              { w: 400, gap: 0, align: 'start' },
              {
                rankTF: label('', { w: 400, align: 'left', color: Look.cinnabar }),
                descTF: label('', { w: 400, align: 'left' }),
              },
            ),
            skipBox: view(() => SkipBox),
          },
        ),
        boxPanel: scroll({ horizontal: true, w: INNER, h: 152 }, { boxBar: milestoneBar({ w: INNER, fill: false }) }),
      },
    ),
    LookPicture.window,
  ),
  buttonBox: row(
    { wcenterX: 0, wbottom: 32, gap: 12 },
    {
      closeBtn: closeButton(),
      rankBtn: medalButton('排行', { emblem: 'podium-winner' }),
      seniorBtn: medalButton(
        '',
        { emblem: 'hair-crown' },
        { worshipRed: redPoint(RedPointId.GROUP_ARENA_WORSHIP_RED) },
      ),
      logBtn: medalButton('战报', { emblem: 'scroll-brush' }, { logRed: redPoint(RedPointId.GROUP_ARENA_LOG_RED) }),
      rewardBtn: medalButton('奖励', { emblem: 'bronze-cup' }),
      describeBtn: medalButton('等阶', { emblem: 'stairs-goal' }),
    },
  ),
});
