import { component } from '#engine/scene/ClassRegistry';
import { QualityTextUtil } from '#model/quality/QualityTextUtil';
import { ThingTips } from '#model/tips/detail/ThingTips';
import { PlantValueConfigLO } from '#tables/home/PlantValueConfigLO';
import type { PlantSeedVoData } from '../PlantSeedVoData';

/** What a seed brings, and how long that takes. */
@component('PlantSeedTips')
export class PlantSeedTips extends ThingTips {
  setData(seed: PlantSeedVoData): void {
    const { name, quality, desc } = seed;
    const icon = seed.reward.parser?.getShowImg() ?? '';
    this.show({ name, quality, icon, line: desc }, describeSeed(seed));
  }
}

/** The first name takes the colour of its quality. */
function describeSeed({ name: crop, costItems, quality, amount, obtainMinute }: PlantSeedVoData): string {
  const name = costItems?.parser?.getName() || crop;
  return PlantValueConfigLO.VIEW_SEED_DESC.replace('{name}', () =>
    QualityTextUtil.appendColor(name, QualityTextUtil.getQuailtyColor(quality)),
  )
    .replace('{name}', () => name)
    .replace('{amount}', `${amount?.[0] ?? 0}`)
    .replace('{time}', `${obtainMinute}`);
}
