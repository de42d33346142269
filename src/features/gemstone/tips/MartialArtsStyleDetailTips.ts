import { component } from '#engine/scene/ClassRegistry';
import { LevelTips } from '#model/tips/levels/LevelTips';
import { GemstoneStyleConfigLO } from '#tables/gemstone/GemstoneStyleConfigLO';
import { GemstoneStyleTypeConfigLO } from '#tables/gemstone/GemstoneStyleTypeConfigLO';
import { GemstoneModule } from '../model/GemstoneModule';
import { MartialArtsStyleLevelItem } from './MartialArtsStyleLevelItem';

/** The style that gemstones give a martial art, with all its levels. */
@component('MartialArtsStyleDetailTips')
export class MartialArtsStyleDetailTips extends LevelTips {
  /** Without a martial art the style is shown as it begins. */
  setData(onlyId: number | undefined, styleType: number): void {
    const type = GemstoneStyleTypeConfigLO.get(styleType);
    const levels = GemstoneStyleConfigLO.getMulti(['baseId'], [styleType]);
    const [first] = levels;
    const style = onlyId ? GemstoneModule.ins.gemstoneStyleInfo(onlyId) : undefined;
    const current = style
      ? GemstoneStyleConfigLO.getMultiOne(['baseId', 'level'], [style.baseId, style.curLevel])
      : first;
    this.nameTF.text = type?.name ?? '';
    this.kImg.skin = type?.kIcon ?? '';
    this.iconImg.skin = type?.icon ?? '';
    this.descHtml.text = type?.desc ?? '';
    this.levelTF.text = current ? `${current.level}级` : '';
    this.showLevels(MartialArtsStyleLevelItem, levels, (row, isLast) => row.setData(style, first, isLast));
  }
}
