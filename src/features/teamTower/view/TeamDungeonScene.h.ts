import { ChatBar } from '#features/chat/view/ChatBar';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { DateUtil } from '#framework/time/DateUtil';
import { UiId } from '#framework/UiId';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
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
  row,
  title,
  view,
} from '#ui/layout/pieces';
import { TeamTowerLevels } from './TeamTowerLevels';
import { TeamTowerMemberDrag } from './TeamTowerMemberDrag';
import { TeamTowerServerRewardEntry } from './TeamTowerServerRewardEntry';

const LINE = { w: 328, color: Look.paper } as const;

const withoutMinutes = (leftMs: number) => DateUtil.chineseCountDown2(leftMs, false);

/** What stands at the top begins below the line of news. */
export const TeamDungeonSceneH = bind(
  CBaseScene,
  {
    bgImg: image('backdrop_jiangnan_1', { ...BACKDROP, x: 0, y: 0 }),
    titleView: view(() => CommonFullTitle, {}, { uiid: UiId.TEAM_DUNGEON }),
    difficultyBox: backed(
      column(
        { wleft: 24, wtop: 128, w: 360, h: 96, gap: 0, justify: 'center', pad: [0, 16, 0, 16] },
        {
          difficultyNameTF: title('', { w: 328, align: 'left', color: Look.gold }),
          timerLabel: countdown('难度$1后刷新', {
            ...LINE,
            align: 'left',
            endedText: '已结束',
            format: withoutMinutes,
          }),
        },
      ),
      LookPicture.plate,
    ),
    rewardEntry: view(() => TeamTowerServerRewardEntry, { wright: 24, wtop: 136 }),
    honourBox: row(
      { wleft: 24, wtop: 232, gap: 16 },
      {
        taskBtn: medalButton('战绩', { emblem: 'swords-emblem' }, { taskRed: redPoint(RedPointId.TEAM_DUNGEON_TASK) }),
        rewardBtn: medalButton(
          '成就',
          { emblem: 'official-hat' },
          { achievementRed: redPoint(RedPointId.TEAM_DUNGEON_ACHIEVEMENT) },
        ),
        rankBtn: medalButton('排行', { emblem: 'podium-winner' }),
        viewRewardBtn: medalButton('赏格', { emblem: 'chest' }),
      },
    ),
    lineupView: view(() => TeamTowerMemberDrag, { wcenterX: 0, wbottom: 488 }),
    playerSpine: view(() => RoleSpineAni, { wcenterX: 0, wbottom: 536, scale: 1.5 }),
    teamBox: backed(
      column(
        { wcenterX: 0, wtop: 360, w: 360, h: 72, gap: 0, justify: 'center' },
        { teamNameTF: label('', LINE), levelLimitTF: label('', { ...LINE, size: TypeSize.small }) },
      ),
      LookPicture.plate,
    ),
    sheetImg: image(LookPicture.window, { wcenterX: 0, wbottom: 272, w: 672, h: 196, stretch: true }),
    levelsView: view(() => TeamTowerLevels, { wcenterX: 0, wbottom: 304 }),
    btnLayoutBox: row(
      { wcenterX: 0, wbottom: 184, gap: 40, live: true },
      {
        teamListBtn: medalButton(
          '招贤',
          { emblem: 'three-friends' },
          { applyRed: redPoint(RedPointId.TEAM_DUNGEON_APPLY) },
        ),
        inviteBtn: medalButton('招募', { emblem: 'gong' }),
        lineupBtn: medalButton('阵容', { emblem: 'sword-brandish' }),
      },
    ),
    quitBtn: closeButton({ wleft: 32, wbottom: 80 }),
    buttonBox: row(
      { wcenterX: 0, wbottom: 72, live: true },
      {
        teamBtn: button('创建队伍', { main: true, w: 280, h: 88 }),
        startBtn: button('挑战', { main: true, w: 280, h: 88 }),
      },
    ),
    chatBar: view(() => ChatBar, { wcenterX: 0, wbottom: 12 }),
  },
  { gap: 0 },
);
