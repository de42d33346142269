import { component } from '#engine/scene/ClassRegistry';
import { LevelTips } from '#model/tips/levels/LevelTips';
import { MartialArtsCampAttrBaseConfigLO } from '#tables/martialArts/MartialArtsCampAttrBaseConfigLO';
import { MartialArtsCampAttrConfigLO } from '#tables/martialArts/MartialArtsCampAttrConfigLO';
import { MartialArtsCampConfigLO } from '#tables/martialArts/MartialArtsCampConfigLO';
import { Direction } from '#ui/tips/Direction';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { MartialArtsCampAttrLevelItem } from './MartialArtsCampAttrLevelItem';

/** One attribute that a martial art's camp grants, with all its levels. */
@component('MartialArtsCampAttrDetailTips')
export class MartialArtsCampAttrDetailTips extends LevelTips {
  readonly direction = Direction.CENTER_POINT;
  protected override maxHeight = 960;

  setData(onlyId: number, attributeId: number): void {
    const camp = MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId)?.campVo;
    const icon = camp && MartialArtsCampConfigLO.get(camp.baseId)?.icon;
    const attribute = MartialArtsCampAttrBaseConfigLO.get(attributeId);
    const levels = MartialArtsCampAttrConfigLO.getMulti(['baseId'], [attributeId]);
    const level = camp?.campAttrLv(attributeId);
    const current = levels.find((row) => row.level === level);
    this.nameTF.text = attribute?.name ?? '';
    this.iconImg.skin = icon && attribute ? `${icon}_${attribute.nameIcon}` : '';
    this.descHtml.text = attribute?.desc ?? '';
    this.showLevel(current, levels);
    this.showLevels(MartialArtsCampAttrLevelItem, levels, (row, isLast) => row.setData(current, isLast));
  }
}
