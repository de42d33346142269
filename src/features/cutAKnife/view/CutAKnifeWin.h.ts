import { UiId } from '#framework/UiId';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { CostItemComp } from '#model/cell/CostItemComp';
import { rewardRow } from '#model/cell/pieces';
import { milestoneBar } from '#model/claim/pieces';
import { ScorePlate } from '#model/claim/ScorePlate';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, button, image, label, list, row, spine, title, view } from '#ui/layout/pieces';
import { CutAKnifeNewRecordItem } from './CutAKnifeNewRecordItem';

export const CutAKnifeWinH = bind(CBaseWin, {
  headView: windowHead(UiId.CUT_AKNIFE),
  banner: view(() => ActivityBanner, { fill: true }),
  rewardPanel: rewardRow({ h: 110 }),
  priceBox: row(
    { gap: 8, h: 64, live: true },
    {
      originTF: label('原价', { color: Look.fadedInk }),
      oriIconImg: image('', { w: 40, h: 40 }),
      originPriceTF: label('', { color: Look.fadedInk }),
      curCutPreTF: label('　当前折扣：'),
      curCutTF: title('', { size: 56, color: Look.cinnabar }),
    },
  ),
  cutStageBox: row(
    { w: 560, gap: 8 },
    { nowRoundPlate: view(() => ScorePlate), stageBar: milestoneBar({ w: 432, h: 48, fill: false, pitch: 80 }) },
  ),
  recordBox: backed(
    row(
      { w: 560, h: 192, pad: [16, 16, 16, 24], gap: 16 },
      {
        recordList: list(() => CutAKnifeNewRecordItem, { w: 392, h: 160, gap: 0, grow: false }),
        emptyTF: label('还没有人帮砍，快去分享吧', { over: true, color: Look.fadedInk }),
        recordBtn: button('记录', { w: 112, h: 72, size: TypeSize.normal }),
      },
    ),
    LookPicture.card,
  ),
  bottomBox: row(
    { gap: 24 },
    {
      purchaseBtn: button(
        '',
        { w: 264 },
        {
          purchaseTF: label('购买', { x: -76, y: 0, size: TypeSize.large }),
          priceView: view(() => CostItemComp, { x: 40, y: 0 }, { isPriceOnly: true }),
          finishedTF: label('已购买', { x: 0, y: 0, size: TypeSize.large }),
        },
      ),
      shareBtn: button(
        '',
        { w: 264, main: true },
        {
          iconSpine: spine('anniu', { x: 0, y: 0, scale: 0.7, play: 'loop', loop: true }),
          shareTF: label('分享', { x: 0, y: 12, color: Look.paper }),
          inviteTF: label('邀请砍价', { x: 0, y: -15, size: TypeSize.small, color: Look.paper }),
        },
      ),
    },
  ),
});
