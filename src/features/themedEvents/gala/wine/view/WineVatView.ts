import { Animation } from '#engine/animation/Animation';
import { Mask } from '#engine/render/Mask';
import { component } from '#engine/scene/ClassRegistry';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { animated, box, image } from '#ui/layout/pieces';
import { VAT } from './vatSize';

const SWAY = 'galaWineSway';
const { w, h, rim, inner } = VAT;
/** The wine is never quite gone, so that a new day's vat shows what it is for. */
const DREGS = 0.03;
const WINE_HEIGHT = inner.h + 32;

defineClip(SWAY, {
  duration: 3,
  wrapMode: 'loop',
  tracks: {
    '': {
      '+y': [
        [0, 0],
        [1.5, 5, 'sineInOut'],
        [3, 0, 'sineInOut'],
      ],
    },
  },
});

const WineVatViewH = bind(
  CBaseView,
  {
    backImg: image('gala_vat_back', { x: 0, y: 0, w, h }),
    wineBox: box(
      { x: 0, y: h / 2 - rim - inner.h / 2, w: inner.w, h: inner.h },
      {
        streamImg: image('gala_stream', { x: 0, y: 0, w: 24, h: inner.h, visible: false }),
        levelBox: box(
          { x: 0, y: 0, w: inner.w, h: WINE_HEIGHT },
          { wineImg: animated(image('gala_wine', { x: 0, y: 0, w: inner.w, h: WINE_HEIGHT }), SWAY) },
        ),
      },
    ),
    vatImg: image('gala_vat', { x: 0, y: 0, w, h }),
    jarImg: image('gala_jar', { x: 60, y: h / 2 + 24, w: 160, h: 144, visible: false }),
  },
  { w, h },
);

/** A vat of glass that fills with wine. */
@component('WineVatView')
export class WineVatView extends WineVatViewH {
  override onInit(): void {
    this.wineBox.addComponent(Mask);
  }

  override onShow(): void {
    this.wineImg.getComponent(Animation)?.play();
  }

  /** How full the vat is, from 0 to 1. */
  set level(share: number) {
    this.levelBox.y = (Math.max(DREGS, share) - 0.5) * inner.h - WINE_HEIGHT / 2;
  }

  set isPouring(isPouring: boolean) {
    this.streamImg.visible = this.jarImg.visible = isPouring;
  }
}
