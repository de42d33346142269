import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  image,
  label,
  progress,
  redDot,
  row,
  scroll,
  spine,
  template,
  title,
  view,
} from '#ui/layout/pieces';
import { MartialArtsTypeBar } from '../../view/MartialArtsTypeBar';
import { MartialArtsHandbookQualityItem } from './MartialArtsHandbookQualityItem';

export const MartialArtsHandbookViewH = bind(
  CBaseView,
  {
    handbookBoundaryBtn: backed(
      box(
        { w: 640, h: 112 },
        {
          handbookLvTF: title('', { x: -296, y: 22, color: Look.cinnabar, align: 'left' }),
          collectProTF: label('', { x: 184, y: 20, color: Look.fadedInk, align: 'right' }),
          proBar: progress({ x: -56, y: -24, w: 480 }),
          proTF: label('', { x: -56, y: -24, size: TypeSize.small, ...ON_PICTURE }),
          handbookRewBtn: image('item_baoxiang', { x: 252, y: 0, w: 96, h: 96 }),
          handbookRewRedImg: redDot({ x: 292, y: 36 }),
        },
      ),
      LookPicture.card,
    ),
    panel: scroll({ gap: 8 }),
    typeBar: view(() => MartialArtsTypeBar),
    bottomBox: row(
      { w: 640, h: 80, gap: 24, live: true },
      { lotteryBtn: button('求学'), onekeyBtn: button('一键激活', { main: true }) },
    ),
    burstSpine: spine('', { x: 0, y: 40, scale: 3, visible: false }),
    petalSpine: spine('', { x: 0, y: 40, visible: false }),
    itemPrefab: template(() => MartialArtsHandbookQualityItem),
  },
  { w: 640, h: 840, gap: 8 },
);
