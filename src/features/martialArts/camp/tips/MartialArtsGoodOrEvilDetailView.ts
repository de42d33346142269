import { component } from '#engine/scene/ClassRegistry';
import { LevelTips } from '#model/tips/levels/LevelTips';
import { MartialArtsCampConfigLO } from '#tables/martialArts/MartialArtsCampConfigLO';
import { MartialArtsCampLevelConfigLO } from '#tables/martialArts/MartialArtsCampLevelConfigLO';
import { Direction } from '#ui/tips/Direction';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { MartialArtsGoodOrEvilDetialItem } from './MartialArtsGoodOrEvilDetialItem';

/** The camp of a martial art, with what each of its levels brings. */
@component('MartialArtsGoodOrEvilDetailView', 'MartialArtsCampDetailTips')
export class MartialArtsGoodOrEvilDetailView extends LevelTips {
  readonly direction = Direction.CENTER_POINT;
  protected override maxHeight = 960;

  setData(onlyId: number): void {
    const camp = MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId)?.campVo;
    const row = camp && MartialArtsCampConfigLO.get(camp.baseId);
    const levels = camp ? MartialArtsCampLevelConfigLO.getMulti(['baseId'], [camp.baseId]) : [];
    const current = levels.find((each) => each.level === camp?.level);
    this.nameTF.text = row?.name ?? '';
    this.iconImg.skin = row?.icon ?? '';
    this.descHtml.text = row?.desc ?? '';
    this.showLevel(current, levels);
    this.showLevels(MartialArtsGoodOrEvilDetialItem, levels, (item, isLast, before) =>
      item.setData(current, before, onlyId, isLast),
    );
  }
}
