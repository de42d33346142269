import { RedPointId } from '#framework/redPoints/RedPointId';
import { RewardCell } from '#model/cell/RewardCell';
import { qualityStage } from '#model/quality/stage';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  column,
  emptyState,
  image,
  label,
  redDot,
  richText,
  row,
  spine,
  stack,
  title,
  view,
} from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { attrGrid } from '../view/DartsAttrItem';
import { DartsExpBar } from '../view/DartsExpBar';
import { DartsFigure } from '../view/DartsFigure';
import { TEXT_COLOR } from '../view/pieces';

const STEP = { skin: '', y: 0, w: 72, h: 120 };
const SMALL_BUTTON = { w: 128, h: 72, size: TypeSize.normal };

export const DartsSeikoViewH = bind(
  CBaseView,
  {
    titleBox: column(
      { grow: true, fill: true, gap: 12 },
      {
        stageBox: qualityStage(
          { grow: true, w: 640 },
          {
            haloSpine: spine('anqi_guanghuan', { x: 0, y: -8, scale: 1.2 }),
            figure: view(() => DartsFigure, { x: 0, y: -8, scale: 1.2 }),
            nameBox: stack(
              { x: 0, wtop: 24 },
              { namePlateImg: image('', { w: 320, h: 64, stretch: true }), nameTF: title('', { stroke: Look.ink }) },
            ),
            qualityImg: image('', { wleft: 24, wtop: 24, w: 88, h: 88 }),
            levelTF: label('', { x: 0, wbottom: 32, size: TypeSize.title, bold: true, ...ON_PICTURE }),
            leftBtn: button('', { ...STEP, x: -276 }, { leftImg: image('art_step', { angle: 180 }) }),
            rightBtn: button('', { ...STEP, x: 276 }, { rightImg: image('art_step') }),
            battlePreBtn: button('演示', { wleft: 20, wbottom: 20, ...SMALL_BUTTON }),
            lotteryBtn: button(
              '淬炼',
              { wright: 20, wbottom: 20, ...SMALL_BUTTON },
              { lotteryRed: redPoint(RedPointId.DARTS_LOTTERY) },
            ),
          },
        ),
        detailBox: backed(
          box(
            { w: 640, h: 256 },
            {
              skillImg: image('', { x: -260, y: 76, w: 72, h: 72 }),
              skillNameTF: title('', { x: -208, y: 92, size: TypeSize.large, color: Look.ink, align: 'left' }),
              skillLevelTF: label('', { x: -208, y: 56, size: TypeSize.small, color: Look.fadedInk, align: 'left' }),
              preBtn: button('技能预览', { x: 216, y: 76, ...SMALL_BUTTON, w: 160 }),
              descHtml: richText('', { x: 0, y: 30, w: 592, anchorY: 1, color: TEXT_COLOR }),
              timeTF: label('', { x: -296, y: -64, align: 'left', size: TypeSize.small, color: Look.jade }),
              hitTF: label('', { x: -296, y: -94, align: 'left', size: TypeSize.small, color: Look.jade }),
              presetTF: label('释放时机', { x: 76, y: -78, align: 'right' }),
              menu: view(() => CommonSelectMenuButton, { x: 192, y: -78 }),
            },
          ),
          LookPicture.card,
        ),
        totalBox: box(
          { w: 640, h: 40 },
          {
            totalTF: label('总属性', { x: -312, y: 0, align: 'left', color: Look.fadedInk }),
            attrBox: attrGrid({ x: 48, y: 0 }),
          },
        ),
        upgradeBox: row(
          { gap: 24 },
          {
            fragmentCell: view(() => RewardCell, { scale: 0.9 }),
            fragmentBox: box(
              { w: 400, h: 80 },
              {
                fragmentTF: label('', { x: -200, y: 20, align: 'left' }),
                nowLevelTF: label('', { x: 200, y: 20, align: 'right', color: Look.jade }),
                expBar: view(() => DartsExpBar, { x: 0, y: -20, w: 400 }),
              },
            ),
          },
        ),
      },
    ),
    goLotteryTF: emptyState('还没有暗器，且去淬炼一件'),
    goBox: box({ over: true }, { goLotteryBtn: button('前往淬炼', { x: 0, y: -184, w: 256, main: true }) }),
    btnBox: row(
      { gap: 48 },
      {
        deployBtn: button('装配', {}, { deployRedImg: redDot({ x: 92, y: 32, visible: false }) }),
        upgradeBtn: button(
          '强化',
          { w: 256, main: true },
          { upgradeRedImg: redDot({ x: 116, y: 32, visible: false }) },
        ),
      },
    ),
  },
  { w: 640, h: 976, gap: 12 },
);
