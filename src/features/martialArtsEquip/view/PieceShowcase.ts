import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { QualityUtil } from '#model/quality/QualityUtil';
import { MartialArtsEquipQualityConfigLO } from '#tables/martialArts/MartialArtsEquipQualityConfigLO';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { animated, image, label, spine, title } from '#ui/layout/pieces';
import { playOnce } from '#ui/spine/playOnce';
import type { MartialArtsEquipVoData } from '../model/MartialArtsEquipVoData';

const swell = [
  [0, 1],
  [0.12, 1.14, 'sineInOut'],
  [0.32, 1, 'sineInOut'],
] as const;

defineClip('equipRaised', { tracks: { '': { scaleX: swell, scaleY: swell } } });

const PICTURE = { x: 0, y: 28 };

const PieceShowcaseH = bind(
  CBaseView,
  {
    qualityK2Img: animated(image('', { ...PICTURE, w: 200, h: 200 }), 'equipRaised'),
    iconImg: image('', { ...PICTURE, w: 144, h: 144 }),
    stageImg: image(LookPicture.plate, { x: 0, y: -64, w: 88, h: 36, stretch: true }),
    stageTF: label('', { x: 0, y: -64, color: Look.paper }),
    nameTF: title('', { x: 0, y: -108, stroke: Look.ink }),
    uiSpine: spine('', { ...PICTURE, scale: 1.6, visible: false }),
  },
  { w: 224, h: 264 },
);

/** A piece shown large, in the colour of its quality. It stands on a dark ground. */
@component('PieceShowcase')
export class PieceShowcase extends PieceShowcaseH {
  override onHide(): void {
    this.stopAni();
  }

  setData(piece: Pick<MartialArtsEquipVoData, 'name' | 'icon' | 'quality' | 'stage'>): void {
    this.qualityK2Img.skin = MartialArtsEquipQualityConfigLO.get(piece.quality)?.kIcon ?? '';
    this.iconImg.skin = piece.icon;
    this.stageImg.visible = this.stageTF.visible = piece.stage > 0;
    this.stageTF.text = `${piece.stage}阶`;
    this.nameTF.text = piece.name;
    // The lighter of the quality's two colours.
    this.nameTF.fontColor = QualityUtil.getQuailtyStrokeColor(piece.quality);
  }

  playUpgradAni(): void {
    void playOnce(this.uiSpine, 'gongfazhuangbei_shengji', 'enter');
    this.qualityK2Img.getComponent(Animation)?.play();
  }

  stopAni(): void {
    this.uiSpine.visible = false;
  }
}
