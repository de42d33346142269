import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ThingTips } from '#model/tips/detail/ThingTips';
import { skillText } from '#model/tips/skillText';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { MartialArtsZhaoShiQualityConfigLO } from '#tables/martialArts/MartialArtsZhaoShiQualityConfigLO';
import type { PetBuffLevel } from './PetBuffTips';

/** A companion's passive that is a martial art. */
@component('PetMartialArtsDetailTips')
export class PetMartialArtsDetailTips extends ThingTips {
  setData({ buffId, level, quality, name, icon }: PetBuffLevel): void {
    const skill = moduleSkill(String(buffId), level);
    if (!skill) {
      App.log.error(`找不到技能:tag:${buffId},level:${level}`);
      return;
    }
    const frame = MartialArtsZhaoShiQualityConfigLO.get(quality)?.kIcon;
    this.show({ name, quality, icon, frame, line: `${level}级` }, skillText(skill));
  }
}
