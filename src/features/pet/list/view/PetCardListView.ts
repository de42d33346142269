import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { grid, template, title } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import type { PetVo } from '../../PetVo';
import { sortPetCards } from '../../petOrder';
import { PetCardItem } from './PetCardItem';

const TITLE_HEIGHT = 60;

const PetCardListViewH = bind(
  CBaseView,
  {
    titleTF: title('', { x: 0, y: 0, size: 32, color: Look.ink }),
    contentBox: grid({ x: 0, y: 0, w: 632, columns: 4, gap: 8 }),
    cardItem: template(() => PetCardItem),
  },
  { w: 640, h: TITLE_HEIGHT },
);

/** A group of cards under its title. */
@component('PetCardListView')
export class PetCardListView extends PetCardListViewH {
  private readonly cards: PetCardItem[] = [];

  /** Sorts the list in place. */
  setData(pets: PetVo[], heading: string): void {
    this.titleTF.text = `${heading}(${pets.length})`;
    UIUtil.simpleReuse(this.contentBox, this.cards, this.cardItem, pets.sort(sortPetCards), (card: PetCardItem) =>
      card.setData(card.dataSource),
    );
    this.contentBox.getComponent(Layout)?.updateLayout();
    this.h = this.contentBox.h + TITLE_HEIGHT;
    this.titleTF.y = this.contentBox.h / 2;
    this.contentBox.y = -TITLE_HEIGHT / 2;
  }

  getItem(index: number): PetCardItem | undefined {
    return this.cards[index]?.visible ? this.cards[index] : undefined;
  }

  showRedPoints(): void {
    for (const card of this.cards) card.showRedPoint();
  }
}
