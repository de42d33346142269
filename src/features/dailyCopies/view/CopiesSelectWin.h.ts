import { SkipBox } from '#battle/view/room/SkipBox';
import { AdvertisementBtn } from '#features/advertisement/view/AdvertisementBtn';
import { AttemptsLine } from '#features/mall/view/AttemptsLine';
import { CostItemComp } from '#model/cell/CostItemComp';
import { rewardRow } from '#model/cell/pieces';
import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, button, closeButton, image, label, repeat, row, title, view } from '#ui/layout/pieces';
import { CopiesDifficultyItem } from './CopiesDifficultyItem';

export const CopiesSelectWinH = bind(CBaseWin, {
  titleTF: title(''),
  closeBtn: closeButton(),
  diffBox: repeat(() => CopiesDifficultyItem, { flow: 'row', gap: 12, h: 80 }),
  portraitBox: box(
    { w: 560, h: 320 },
    {
      bgImg: image('vista_DJ', { x: 0, y: 0, w: 560, h: 320 }),
      enemyRoleBox: box({ x: 0, y: -124, scale: 1 }),
      levelBox: row(
        { x: 0, y: 128, gap: 16 },
        {
          lvNameTF: title('难度', { size: TypeSize.title, ...ON_PICTURE }),
          levelNumTF: title('', { size: TypeSize.title, ...ON_PICTURE }),
          chapterTF: title('', { size: TypeSize.title, ...ON_PICTURE }),
        },
      ),
      plateImg: image('ui_plate', { x: 0, y: -136, w: 240, h: 40, stretch: true }),
      fightTF: label('', { x: 0, y: -136, color: Look.gold }),
      kindsBtn: button('其他试炼', { x: 204, y: -120, w: 140, h: 64 }),
    },
  ),
  clearedTF: label('已全部通关', { size: TypeSize.large, color: Look.cinnabar }),
  attackBox: box(
    { w: 560, h: 280 },
    {
      rewardTF: title('首通奖励', { x: -216, y: 80, size: TypeSize.large, color: Look.fadedInk }),
      rewardBox: rewardRow({ x: 64, y: 80, w: 400 }),
      attemptsView: view(() => AttemptsLine, { x: -96, y: -12 }),
      skipBox: view(() => SkipBox, { x: 192, y: -12 }),
      attackBtn: button('挑战', { main: true, x: 0, y: -96, w: 280, h: 80 }),
    },
  ),
  sweepOutBox: backed(
    box(
      { w: 576, h: 224 },
      {
        sweepNameTF: title('', { x: -200, y: 52, w: 152, size: TypeSize.large, color: Look.fadedInk }),
        sweepRewardBox: view(() => RewardStrip, { x: 72, y: 52 }),
        buttonBox: row(
          { x: 0, y: -48, gap: 24 },
          {
            sweepBtn: button('扫荡', { w: 208, h: 80 }),
            freeSweepBtn: view(() => AdvertisementBtn),
          },
        ),
        costBox: view(() => CostItemComp, { x: -112, y: -88 }, { isPriceOnly: true }),
      },
    ),
    'ui_card',
  ),
});
