import { ModuleMgr } from '#framework/modules/ModuleMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { rowClass, rowOf } from '#tables/core/RowClasses';
import { MartialArtsFeatureConfigLO } from '#tables/martialArts/MartialArtsFeatureConfigLO';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    MartialArtsFeatureConfigLO: MartialArtsFeatureConfig;
  }
}

const usesNewValues = (): boolean => ModuleMgr.find('MartialArtsModule')?.featureDistinguishCondition() ?? false;

/** What a kind gains at a star or a stage. Newer servers have values of their own. */
@rowClass('MartialArtsFeatureConfigLO')
export class MartialArtsFeatureConfig extends rowOf(MartialArtsFeatureConfigLO) {
  get actualFixedValues(): readonly AttrValue[] {
    return (usesNewValues() ? this.fixedValuesNew : this.fixedValues) ?? [];
  }

  get actualDesc(): string {
    return usesNewValues() ? this.descNew : this.desc;
  }
}
