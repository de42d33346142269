import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsEquipQualityConfigLO } from '#tables/martialArts/MartialArtsEquipQualityConfigLO';
import { RewardBoxMartialArtsEquipTagItemH } from './RewardBoxMartialArtsEquipTagItem.h';

/** Equipment of martial arts on a reward cell. */
@component('RewardBoxMartialArtsEquipTagItem')
export class RewardBoxMartialArtsEquipTagItem extends RewardBoxMartialArtsEquipTagItemH {
  setData(row: { icon: string }, quality: number): void {
    this.qualityK2Img.skin = MartialArtsEquipQualityConfigLO.get(quality)?.kIcon ?? '';
    this.iconImg.skin = row.icon;
  }

  override onRelease(): void {
    this.removeSelf();
  }
}
