import { TeamListView } from '#features/team/view/TeamListView';
import { TeamSeat } from '#features/team/view/TeamSeat';
import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { BACKDROP, Look, LookPicture, TypeSize } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  closeButton,
  column,
  image,
  label,
  medalButton,
  repeat,
  row,
  view,
} from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { BountyTimes } from './BountyTimes';
import { JiangHuOrderRewardView } from './JiangHuOrderRewardView';

/** Below the list of teams; the team's own buttons take a further row. */
const FOOT = 144;
const TEAM_FOOT = 264;

export const JiangHuTeamSceneH = bind(
  CBaseScene,
  {
    bgImg: image('backdrop_DJ_1', { ...BACKDROP, x: 0, y: 0 }),
    titleView: view(() => CommonFullTitle, {}, { uiid: UiId.JIANGHU_ORDER }),
    headBox: backed(
      row(
        { wleft: 24, wtop: 100, w: 392, h: 88, gap: 16, justify: 'start', pad: [0, 16, 0, 8] },
        {
          bossIconImg: image('', { w: 72, h: 72 }),
          textBox: column(
            { w: 280, h: 88, gap: 0, justify: 'center', live: true },
            {
              nameTF: label('', { w: 280, align: 'left', size: TypeSize.large, color: Look.paper }),
              teamIdTF: label('', { w: 280, align: 'left', color: Look.paper }),
            },
          ),
        },
      ),
      LookPicture.plate,
    ),
    menuView: view(() => CommonSelectMenuButton, { wright: 32, wtop: 108 }),
    teamBox: box(
      { wcenterX: 0, wtop: 256, wbottom: 0, w: 688 },
      {
        seatBox: repeat(() => TeamSeat, { flow: 'row', wcenterX: 0, wbottom: TEAM_FOOT + 336, w: 688, h: 416, gap: 8 }),
        sheetImg: image(LookPicture.window, { wcenterX: 0, wbottom: TEAM_FOOT, w: 640, h: 336, stretch: true }),
        rewardView: view(() => JiangHuOrderRewardView, { wcenterX: 0, wbottom: TEAM_FOOT + 36 }),
        mateBox: row(
          { wcenterX: 0, wbottom: 164, gap: 40, live: true },
          {
            inviteBtn: medalButton('招募', { emblem: 'gong' }),
            applyBtn: medalButton(
              '招贤',
              { emblem: 'three-friends' },
              { redPoint: redPoint(UiId.JIANGHU_ORDER_APPLY) },
            ),
            assistBtn: medalButton('雇佣', { emblem: 'joined-fists' }),
            lineupBtn: medalButton('阵容', { emblem: 'sword-brandish' }),
            quitTeamBtn: medalButton('退出', { emblem: 'exit-door' }),
          },
        ),
      },
    ),
    listImg: image(LookPicture.window, { wcenterX: 0, wtop: 256, wbottom: FOOT, w: 656, stretch: true }),
    listBox: column(
      { grow: true, fill: true, pad: [192, 0, FOOT + 32, 0] },
      { teamListView: view(() => TeamListView, { grow: true, w: 560 }) },
    ),
    timesView: view(() => BountyTimes, { wcenterX: 0, wtop: 200 }),
    closeBtn: closeButton({ wleft: 32, wbottom: 40 }),
    buttonBox: row(
      { wcenterX: 0, wbottom: 32, gap: 24, live: true },
      {
        speedJoinBtn: button('快速加入', { w: 208, h: 88 }),
        createTeamBtn: button('创建队伍', { main: true, w: 240, h: 88 }),
        attackBtn: button('前往挑战', { main: true, w: 280, h: 88 }),
      },
    ),
    difficultyTF: label('', { wright: 40, wtop: 128, w: 200, color: Look.paper, stroke: Look.ink }),
  },
  { gap: 0 },
);
