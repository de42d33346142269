import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { SHBuffConfigLO } from '#tables/battle/SHBuffConfigLO';
import { DarkSingleBuffConfigLO } from '#tables/darkSingle/DarkSingleBuffConfigLO';
import { DarkSingleMapConfigLO } from '#tables/darkSingle/DarkSingleMapConfigLO';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { animated, image, title } from '#ui/layout/pieces';

const RISE_SECONDS = 1;

defineClip('DarkSingleMoveTopAnimation', {
  tracks: {
    '': {
      '+y': [
        [0, 0],
        [RISE_SECONDS, 140, 'sineOut'],
      ],
      scaleX: [
        [0, 1],
        [RISE_SECONDS, 1.6],
      ],
      scaleY: [
        [0, 1],
        [RISE_SECONDS, 1.6],
      ],
      alpha: [
        [0.6, 1],
        [RISE_SECONDS, 0],
      ],
    },
  },
});

const door = (y: number) => image('', { x: 230, y, w: 216, h: 240 });
const doorName = (y: number) => title('', { x: 230, y, size: TypeSize.large, ...ON_PICTURE });

/** The two doors, beside the hero. The HUD takes the taps on them. */
@component('DarkSingleDoorView')
export class DarkSingleDoorView extends bind(CBaseView, {
  doorOne: door(136),
  doorOneText: doorName(222),
  doorTwo: door(-108),
  doorTwoText: doorName(-22),
}) {
  show(mapIds: readonly number[]): void {
    const [upper, lower] = mapIds.map((id) => DarkSingleMapConfigLO.get(id));
    this.doorOne.skin = upper ? `${upper.doorImg}_shang` : '';
    this.doorTwo.skin = lower ? `${lower.doorImg}_xia` : '';
    this.doorOneText.text = upper?.name ?? '';
    this.doorTwoText.text = lower?.name ?? '';
  }
}

/** A blessing on its stand. */
@component('DarkSingleBuffUIView')
export class DarkSingleBuffUIView extends bind(CBaseView, {
  buildImg: image('', { x: 0, y: 88, w: 144, h: 208 }),
  buffImg: animated(image('', { x: 0, y: 132, w: 72, h: 72 }), 'DarkSingleMoveTopAnimation'),
}) {
  setData(buffId: number): void {
    const buff = DarkSingleBuffConfigLO.get(buffId);
    const isStrength = SHBuffConfigLO.get(buff?.effect ?? '')?.effectType === 'ADD_ATTRS';
    this.buildImg.skin = isStrength ? 'img_zjm_shijian02' : 'img_zjm_shijian01';
    this.buffImg.skin = buff?.buffIcon ?? '';
  }

  /** Gives how many ms it takes. */
  playBuffBuildAnimation(): number {
    this.buffImg.getComponent(Animation)?.play();
    return RISE_SECONDS * 1000;
  }
}

/** The box that a map is fought for. */
@component('DarkSingleBoxUIView')
export class DarkSingleBoxUIView extends bind(CBaseView, {
  boxImg: image('dream_chest_shut', { x: 0, y: 72, w: 208, h: 208 }),
}) {
  open(): void {
    this.boxImg.skin = 'dream_chest_open';
  }
}
