import { pageArrows } from '#features/gifts/view/pageArrows';
import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { bind } from '#ui/layout/bind';
import { BACKDROP, Look, LookPicture, TypeSize } from '#ui/layout/look';
import { box, button, closeButton, image, label, list, medalButton, repeat, row, view } from '#ui/layout/pieces';
import { BountyTimes } from './BountyTimes';
import { JiangHuOrderItem } from './JiangHuOrderItem';
import { JiangHuOrderRewardView } from './JiangHuOrderRewardView';
import { JiangHuOrderTabItem } from './JiangHuOrderTabItem';

/** Where the paper begins, seen from below. */
const SHEET_TOP = 816;

export const JiangHuOrderMainViewH = bind(CBaseScene, {
  bgImg: image('backdrop_DJ_1', { ...BACKDROP, x: 0, y: 0 }),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }, { uiid: UiId.JIANGHU_ORDER }),
  bossBox: box({ wcenterX: 40, wbottom: SHEET_TOP + 16, w: 8, h: 8, scale: 1.4 }),
  arrowBox: box({ wcenterX: 0, wbottom: SHEET_TOP + 176, w: 624, h: 72 }, pageArrows(0)),
  plateImg: image(LookPicture.plate, { wleft: 24, wbottom: SHEET_TOP + 8, w: 256, h: 144, stretch: true }),
  nameTF: label('', {
    wleft: 40,
    wbottom: SHEET_TOP + 96,
    w: 224,
    align: 'left',
    size: TypeSize.title,
    color: Look.paper,
  }),
  arrestLvTF: label('', { wleft: 40, wbottom: SHEET_TOP + 56, w: 224, align: 'left', color: Look.paper }),
  bossFightTF: label('', { wleft: 40, wbottom: SHEET_TOP + 20, w: 224, align: 'left', color: Look.gold }),
  sheetImg: image(LookPicture.window, { wcenterX: 0, wbottom: 376, w: 656, h: SHEET_TOP - 376, stretch: true }),
  tabContentBox: repeat(() => JiangHuOrderTabItem, { flow: 'row', wcenterX: 0, wbottom: SHEET_TOP - 104, gap: 16 }),
  infoView: view(() => JiangHuOrderRewardView, { wcenterX: 0, wbottom: 408 }),
  orderList: list(() => JiangHuOrderItem, { horizontal: true, wcenterX: 0, wbottom: 216, w: 688, h: 152 }),
  timesView: view(() => BountyTimes, { wcenterX: 0, wbottom: 152 }),
  buttonBox: row(
    { wcenterX: 0, wbottom: 32, gap: 32 },
    {
      closeBtn: closeButton(),
      goBtn: button('前往缉拿', { main: true, w: 280, h: 88 }),
      mallBtn: medalButton('商店', { emblem: 'shop' }),
    },
  ),
});
