import { CorpsGatherBtn } from '#features/guild/notice/CorpsGatherBtn';
import { RankType } from '#features/ranking/RankType';
import { DateUtil } from '#framework/time/DateUtil';
import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  closeButton,
  column,
  countdown,
  image,
  label,
  list,
  medalButton,
  progress,
  row,
  title,
  view,
} from '#ui/layout/pieces';
import { BestOfBoss } from './BestOfBoss';
import { FamousBossMessageItem, LOG_WIDTH } from './FamousBossMessageItem';

const PERSONAL = [RankType.FAMOUS_BOSS_PERSONAL, RankType.FAMOUS_BOSS_CORPS];
const GUILDS = [RankType.FAMOUS_BOSS_CORPS, RankType.FAMOUS_BOSS_PERSONAL];
/** The height of the rankings and the own place, above the buttons. */
const SHEET_HEIGHT = 280;
const onPlate = { color: Look.paper, size: TypeSize.small };

/** The battle is seen between what stands at its upper and its lower edge. */
export const FamousBossSceneH = bind(CBaseScene, {
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }, { uiid: UiId.FAMOUS_BOSS }),
  bossBox: backed(
    box(
      { x: 0, wtop: 104, w: 704, h: 112 },
      {
        bossImg: image('ui_emblem_devil-mask', { x: -296, y: 0, w: 96, h: 96 }),
        nameBox: row(
          { x: 48, y: 24, w: 568, justify: 'start', gap: 16, live: true },
          {
            bossNameTF: title('', { size: TypeSize.title, color: Look.gold, stroke: Look.ink }),
            bossLvTF: label('', ON_PICTURE),
          },
        ),
        timeTF: countdown('拍卖行将于$1开启', {
          x: 332,
          y: 24,
          align: 'right',
          ...onPlate,
          endedText: '拍卖行已开启',
          format: DateUtil.chineseCountDown2,
        }),
        progress: progress({ x: 48, y: -24, w: 568, h: 36, skin: LookPicture.foeBarFill }),
        hpTF: label('', { x: 48, y: -24, ...ON_PICTURE }),
      },
    ),
    LookPicture.plate,
  ),
  /** The log has no plate, so that the sky is seen behind it, and keeps clear of the names of arts below it. */
  messagePanel: list(() => FamousBossMessageItem, { wleft: 16, wtop: 220, w: LOG_WIDTH, h: 60, gap: 0, grow: false }),
  triumphTF: title('', { x: 152, wtop: 440, w: 400, size: 88, color: Look.gold, stroke: Look.ink }),
  resurrectBtn: button(
    '复活',
    { main: true, x: 0, wbottom: 424, w: 264, h: 88, size: TypeSize.title },
    {
      resurrectTimeTF: countdown('$1后自动复活', {
        format: DateUtil.chineseCountDown2,
        x: 0,
        y: 68,
        ...ON_PICTURE,
        size: TypeSize.large,
      }),
    },
  ),
  sheetBox: backed(
    column(
      { x: 0, wbottom: 136, w: 704, h: SHEET_HEIGHT, pad: [16, 8, 8, 8], gap: 8 },
      {
        ownBox: row(
          { w: 616, gap: 8 },
          {
            rankTF: label('我的排名：', onPlate),
            myRankTF: label('', { ...onPlate, w: 80, align: 'left', color: Look.gold }),
            scoreTF: label('我的积分：', onPlate),
            myRankValueTF: label('', { ...onPlate, w: 96, align: 'left', color: Look.gold }),
            rateTF: label('', { ...onPlate, w: 168, align: 'right', color: Look.gold }),
          },
        ),
        bestBox: row(
          { gap: 16 },
          {
            personalView: view(() => BestOfBoss, {}, { rankTypes: PERSONAL, count: 5 }),
            guildView: view(() => BestOfBoss, {}, { rankTypes: GUILDS, count: 5 }),
          },
        ),
      },
    ),
    LookPicture.plate,
  ),
  bottomBox: row(
    { x: 0, wbottom: 8, w: 704, h: 120, gap: 24, live: true },
    {
      quitBtn: closeButton(),
      lineupBtn: medalButton('布阵', { emblem: 'sword-array' }),
      selectBtn: medalButton(
        '隐藏他人',
        { emblem: 'invisible' },
        { selectImg: image('ui_tick', { x: 28, y: 28, w: 40, h: 40 }) },
      ),
      auctionPreviewBtn: medalButton('拍卖预览', { emblem: 'gavel' }),
      gatherView: view(() => CorpsGatherBtn),
    },
  ),
});
