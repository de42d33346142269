import { component } from '#engine/scene/ClassRegistry';
import type { BaseRankData } from '#features/ranking/BaseRankData';
import type { RankEntry } from '#features/ranking/records';
import { RankTopItem } from '#features/ranking/view/RankTopItem';
import { StringUtil } from '#framework/StringUtil';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const SeekwayTopItemH = bind(RankTopItem, {
  plateImg: image(LookPicture.plate, { x: 0, y: 0, w: 152, h: 36, stretch: true }),
  fightTF: label('', { x: 0, y: 0, w: 136, size: TypeSize.small, ...ON_PICTURE }),
});

/** The fight power stands below the step, or on the first step, which is higher. */
const FIGHT_Y = { first: -146, other: -164 };

/** One of the three best of the season's fights, with the power that it took. */
@component('SeekwayTopItem')
export class SeekwayTopItem extends SeekwayTopItemH {
  override setRank(place: number): void {
    super.setRank(place);
    this.plateImg.y = this.fightTF.y = place === 1 ? FIGHT_Y.first : FIGHT_Y.other;
  }

  override setData(entry: RankEntry | undefined, data: BaseRankData): void {
    super.setData(entry, data);
    const power = entry?.playerVo?.score;
    this.fightTF.text = power ? `战力 ${StringUtil.num2Wan(power)}` : '';
    this.plateImg.visible = !!power;
    if (entry) this.valueTF.text = `积分:${entry.value}`;
  }
}
