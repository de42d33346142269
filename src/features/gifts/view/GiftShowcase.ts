import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import type { BannerColor } from '#model/cell/ActivityBanner';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE } from '#ui/layout/look';
import { box, image, label, spine } from '#ui/layout/pieces';
import { playEnterThenLoop } from '#ui/spine/playEnterThenLoop';

export interface Showpiece {
  color: BannerColor;
  titleImg: string;
  picture: string;
  /** In place of the picture. */
  skeleton?: string | undefined;
}

export interface NamePlate {
  name: string;
  plate: string;
  /** Stamped on the plate's beginning. */
  seal?: string;
  color?: string;
  stroke?: string | undefined;
}

/** The pictures that are not drawn around their middle. */
const PICTURE_PLACES: Readonly<Record<string, readonly [x: number, y: number]>> = {
  img_hdsc_taijijianfa02: [0, 135],
  img_hdsc_houzi: [19, 50],
  img_hdsc_jianglong: [7, 95],
};
const USUAL_PLACE = [0, 95] as const;
const PICTURE_SIZE = 272;

const GiftShowcaseH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, w: 560, h: 320 }),
    glowImg: image('result_rays', { x: 136, y: 0, w: 304, h: 304 }),
    pictureBox: box({ x: 136, y: -95 }, { modelImg: image('', { x: 0, y: 95 }) }),
    modelSpine: spine('', { x: 136, y: -124, scale: 1.3 }),
    titleImg: image('', { wleft: 28, wtop: 32, anchorX: 0, anchorY: 1, scale: 1.4 }),
    nameBox: box(
      { x: -140, y: -96, w: 232, h: 56, visible: false },
      {
        plateImg: image('', { x: 0, y: 0, w: 232, h: 56, stretch: true }),
        nameTF: label('', { x: 0, y: 0, w: 176, size: 28, ...ON_PICTURE }),
        sealImg: image('', { x: -96, y: 0, w: 40, h: 60 }),
      },
    ),
  },
  { w: 560, h: 320 },
);

/** The head of a pack that is built around one thing: the thing large on the right, the pack's title on the left. */
@component('GiftShowcase')
export class GiftShowcase extends GiftShowcaseH {
  private skeleton: string | undefined;

  override onShow(): void {
    this.addListener(this.modelImg, NodeEvent.SIZE_CHANGED, this.fitPicture);
  }

  override onHide(): void {
    this.skeleton = undefined;
  }

  show({ color, titleImg, picture, skeleton }: Showpiece): void {
    this.bgImg.skin = `ui_banner_${color}`;
    this.titleImg.skin = titleImg;
    this.modelImg.skin = skeleton ? '' : picture;
    this.modelImg.pos(...(PICTURE_PLACES[picture] ?? USUAL_PLACE));
    this.fitPicture();
    this.modelSpine.visible = !!skeleton;
    if (skeleton && skeleton !== this.skeleton) void playEnterThenLoop(this.modelSpine, skeleton);
    this.skeleton = skeleton;
  }

  showName(named: NamePlate | undefined): void {
    this.nameBox.visible = !!named;
    if (!named) return;
    this.plateImg.skin = named.plate;
    this.sealImg.skin = named.seal ?? '';
    this.nameTF.text = named.name;
    this.nameTF.fontColor = named.color ?? '#ffffff';
    this.nameTF.strokeColor = named.stroke ?? Look.ink;
  }

  private fitPicture(): void {
    const scale = PICTURE_SIZE / Math.max(1, this.modelImg.w, this.modelImg.h);
    this.modelImg.scaleXY(scale, scale);
  }
}
