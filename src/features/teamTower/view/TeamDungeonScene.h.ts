import { ChatBar } from '#features/chat/view/ChatBar';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { DateUtil } from '#framework/time/DateUtil';
import { UiId } from '#framework/UiId';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { BACKDROP, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { button, closeButton, countdown, image, label, medalButton, row, view } from '#ui/layout/pieces';
import { TeamTowerLevels } from './TeamTowerLevels';
import { TeamTowerMemberDrag } from './TeamTowerMemberDrag';
import { TeamTowerServerRewardEntry } from './TeamTowerServerRewardEntry';

const LEFT = { wleft: 32, w: 400, align: 'left', ...ON_PICTURE } as const;

const withoutMinutes = (leftMs: number) => DateUtil.chineseCountDown2(leftMs, false);

/** What stands at the top begins below the line of news. */
export const TeamDungeonSceneH = bind(
  CBaseScene,
  {
    bgImg: image('backdrop_jiangnan_1', { ...BACKDROP, x: 0, y: 0 }),
    titleView: view(() => CommonFullTitle, {}, { uiid: UiId.TEAM_DUNGEON }),
    difficultyNameTF: label('', { ...LEFT, wtop: 136, size: TypeSize.title }),
    timerLabel: countdown('难度$1后刷新', { ...LEFT, wtop: 188, endedText: '已结束', format: withoutMinutes }),
    rewardEntry: view(() => TeamTowerServerRewardEntry, { wright: 24, wtop: 136 }),
    honourBox: row(
      { wleft: 24, wtop: 232, gap: 16 },
      {
        taskBtn: medalButton('战绩', { emblem: 'swords-emblem' }, { taskRed: redPoint(RedPointId.TEAM_DUNGEON_TASK) }),
        rewardBtn: medalButton(
          '成就',
          { emblem: 'laurels' },
          { achievementRed: redPoint(RedPointId.TEAM_DUNGEON_ACHIEVEMENT) },
        ),
        rankBtn: medalButton('排行', { emblem: 'podium' }),
        viewRewardBtn: medalButton('赏格', { emblem: 'chest' }),
      },
    ),
    lineupView: view(() => TeamTowerMemberDrag, { wcenterX: 0, wbottom: 488 }),
    playerSpine: view(() => RoleSpineAni, { wcenterX: 0, wbottom: 560, scale: 1.2 }),
    teamNameTF: label('', { wcenterX: 0, wtop: 360, w: 640, ...ON_PICTURE }),
    levelLimitTF: label('', { wcenterX: 0, wtop: 392, w: 640, size: TypeSize.small, ...ON_PICTURE }),
    sheetImg: image(LookPicture.window, { wcenterX: 0, wbottom: 284, w: 656, h: 184, stretch: true }),
    levelsView: view(() => TeamTowerLevels, { wcenterX: 0, wbottom: 304 }),
    btnLayoutBox: row(
      { wcenterX: 0, wbottom: 176, gap: 40, live: true },
      {
        teamListBtn: medalButton(
          '招贤',
          { emblem: 'three-friends' },
          { applyRed: redPoint(RedPointId.TEAM_DUNGEON_APPLY) },
        ),
        inviteBtn: medalButton('招募', { emblem: 'megaphone' }),
        lineupBtn: medalButton('阵容', { emblem: 'sword-brandish' }),
      },
    ),
    buttonBox: row(
      { wcenterX: 0, wbottom: 72, gap: 24, live: true },
      {
        quitBtn: closeButton(),
        teamBtn: button('创建队伍', { main: true, w: 280, h: 88 }),
        startBtn: button('挑战', { main: true, w: 280, h: 88 }),
      },
    ),
    chatBar: view(() => ChatBar, { wcenterX: 0, wbottom: 12 }),
  },
  { gap: 0 },
);
