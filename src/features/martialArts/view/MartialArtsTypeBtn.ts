import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import { ALL, SPECIAL } from '../model/MartialArtsType';

interface MoveQuality {
  readonly id: number;
  readonly icon: string;
}

const MartialArtsTypeBtnH = bind(
  CBaseView,
  {
    selectImg: image('art_ring_6', { x: 0, y: 0, w: 80, h: 80, visible: false }),
    iconImg: image('', { x: 0, y: 0, w: 60, h: 60 }),
  },
  { w: 72, h: 72 },
);

/** One button of a filter: a type of martial arts, or a quality of moves. The others pale while one is chosen. */
@component('MartialArtsTypeBtn')
export class MartialArtsTypeBtn extends MartialArtsTypeBtnH {
  /** Its `dataSource` is a type or `SPECIAL`. */
  show(onTap: (type: string) => void, selected: string): void {
    const type: string = this.dataSource;
    const icon = type === SPECIAL ? 'img_wx_sxicon_04' : MartialArtsTypeConfigLO.get(type)?.icon;
    this.setTap(() => onTap(type));
    this.draw(icon, selected === type, selected !== ALL);
  }

  /** Its `dataSource` is a quality of moves. */
  showZhaoshi<Quality extends MoveQuality>(onTap: (quality: Quality) => void, selected: Quality | undefined): void {
    const quality: Quality = this.dataSource;
    this.setTap(() => onTap(quality));
    this.draw(quality.icon, selected?.id === quality.id, !!selected);
  }

  private draw(icon: string | undefined, isSelected: boolean, isFiltering: boolean): void {
    this.iconImg.skin = icon ?? '';
    this.iconImg.gray = isFiltering && !isSelected;
    this.selectImg.visible = isSelected;
  }
}
