import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { DateUtil } from '#framework/time/DateUtil';
import { PlantValueConfigLO } from '#tables/home/PlantValueConfigLO';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { animated, box, countdown, image, label, view } from '#ui/layout/pieces';
import { BuildingMarker } from '../../map/state/BuildingMarker';
import { PlantHelper } from '../PlantHelper';
import { PlantSoilState, type PlantSoilVoData } from '../PlantSoilVoData';

const BED = { w: 140, h: 100 };
const ICON_SIZE = 64;

defineClip('cropSway', {
  wrapMode: 'pingPong',
  tracks: {
    '': {
      angle: [
        [0, -1.6],
        [1.4, 1.6, 'sineInOut'],
      ],
    },
  },
});

const PlantSoilItemH = bind(
  CBaseView,
  {
    bedImg: image('home_soil', { x: 0, y: 0 }),
    clickBox: box({ x: 0, y: 0, ...BED }),
    selectImg: image(LookPicture.selected, { x: 0, y: 0, ...BED, stretch: true }),
    lockImg: image('icon_lock', { x: 0, y: 16, w: 40, h: 40 }),
    lockTF: label('', { x: 0, y: -20, w: 132, size: TypeSize.small, ...ON_PICTURE }),
    cropImg: animated(image('', { x: 0, y: -44, anchorY: 0, scale: 0.88 }), 'cropSway'),
    timeTF: countdown('$1', { format: DateUtil.getChineseDay, x: 0, y: -40, size: TypeSize.small, ...ON_PICTURE }),
    marker: view(() => BuildingMarker, { x: 0, y: 72, scale: 0.72 }),
  },
  BED,
);

/** One soil: locked, free, or with what grows on it. */
@component('PlantSoilItem')
export class PlantSoilItem extends PlantSoilItemH {
  override onInit(): void {
    this.cropImg.getComponent(Animation)?.play();
  }

  setData(soil: PlantSoilVoData, onTap: () => void): void {
    const [state, seed] = [soil.getState(), soil.getSeed()];
    const isRipe = state === PlantSoilState.Harvestable;
    this.setTap(onTap, this.clickBox);
    this.selectImg.visible = state === PlantSoilState.Plantable && PlantHelper.ins.isChosen(soil);
    this.lockTF.text =
      state === PlantSoilState.Locked
        ? PlantValueConfigLO.PLANT_CONDITION_DESC.replace('$1', `${soil.getUnlockLevel() ?? ''}`)
        : '';
    this.bedImg.gray = this.lockImg.visible = !!this.lockTF.text;
    this.cropImg.visible = !!seed;
    this.cropImg.skin = seed ? `plant_${seed.id}_${soil.getCycle()}` : '';
    this.timeTF.set(state === PlantSoilState.Planted ? soil.ripeTime : 0);
    this.marker.visible = isRipe;
    if (isRipe) this.marker.show({ picture: seed?.reward.parser?.getShowImg(ICON_SIZE, ICON_SIZE) ?? '', onTap });
  }
}
