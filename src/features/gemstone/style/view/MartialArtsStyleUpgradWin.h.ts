import { CostList } from '#model/cell/CostList';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  column,
  image,
  label,
  richText,
  row,
  scroll,
  spine,
  title,
  view,
} from '#ui/layout/pieces';

const SHEET = { w: 256, h: 256, pad: 16, gap: 8 };
const TEXT = { w: 224, size: TypeSize.small, align: 'left' } as const;

export const MartialArtsStyleUpgradWinH = bind(CBaseWin, {
  headView: windowHead('MARTIAL_ARTS_STYLE_UPGRAD'),
  bannerBox: box(
    { w: 560, h: 208 },
    {
      bannerImg: image('', { x: 0, y: 0, w: 560, h: 208 }),
      iconImg: image('', { x: -184, y: 0, w: 152, h: 152 }),
      nameTF: title('', { x: -88, y: 48, size: 56, align: 'left', stroke: Look.ink }),
      descHtml: richText('', {
        x: -88,
        y: 4,
        w: 344,
        size: TypeSize.small,
        anchorX: 0,
        anchorY: 1,
        align: 'left',
        color: Look.paper,
      }),
      uiSpine: spine('', { x: -184, y: 0, scale: 1.5 }),
    },
  ),
  previewBox: row({}, { previewTF: title('升级预览', { size: 28, color: Look.ink }) }),
  levelsBox: row(
    { gap: 4 },
    {
      curBox: backed(
        column(SHEET, {
          curLevelTF: label('', { size: 28 }),
          curPanel: scroll({}, { curDescHtml: richText('', TEXT) }),
          activateDescTF: label('暂未激活', { over: true, color: Look.fadedInk }),
        }),
        LookPicture.card,
      ),
      jianImg: image('arrow', { w: 40, h: 40 }),
      nextImg: backed(
        column(SHEET, {
          nextLevelTF: label('', { size: 28, color: Look.jade }),
          nextPanel: scroll({}, { nextDescHtml: richText('', TEXT) }),
        }),
        LookPicture.card,
      ),
    },
  ),
  costBox: view(() => CostList),
  unlockTF: label('', { over: true, color: Look.cinnabar }),
  upgradBtn: button('激活', { main: true, w: 280, h: 88 }),
});
