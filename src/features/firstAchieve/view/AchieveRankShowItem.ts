import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsConfig } from '#features/martialArts/model/rows/MartialArtsConfig';
import { MartialArtsBaseCell } from '#features/martialArts/view/cell/MartialArtsBaseCell';
import { PetIconBox } from '#features/pet/view/PetIconBox';
import { RankType } from '#features/ranking/RankType';
import type { RankEntry } from '#features/ranking/records';
import { PetBaseConfig } from '#model/player/PetBaseConfig';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';

const AchieveRankShowItemH = bind(
  CBaseView,
  { artCell: view(() => MartialArtsBaseCell, { scale: 0.78 }), petBox: view(() => PetIconBox, { scale: 1.15 }) },
  { flow: 'stack', w: 128, h: 168 },
);

/** The picture of a card; a martial art has the quality that its leader has raised it to. */
@component('AchieveRankShowItem')
export class AchieveRankShowItem extends AchieveRankShowItemH {
  show(leader: RankEntry | undefined, baseId: number, rankType: string): void {
    this.petBox.visible = rankType === RankType.PET;
    this.artCell.visible = !this.petBox.visible;
    this.artCell.starBox.visible = false;
    if (this.petBox.visible) this.petBox.setLO(PetBaseConfig.get(baseId));
    else this.artCell.setBaseData(MartialArtsConfig.get(baseId), leader?.value);
  }
}
