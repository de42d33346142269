import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { title, view } from '#ui/layout/pieces';
import type { PetVo } from '../../model/PetVo';
import { sortPetCards } from '../../model/petOrder';
import { PetCardItem } from './PetCardItem';

const COLUMNS = 4;
const CARD_PITCH = 160;
const CARD_HEIGHT = 212;
const TITLE_HEIGHT = 60;

export interface CardLine {
  /** Only the first line of a group has it. */
  readonly heading: string;
  readonly pets: readonly PetVo[];
}

/** Sorts the group in place. An empty one still has the line with its title. */
export function cardLines(group: PetVo[], name: string): CardLine[] {
  group.sort(sortPetCards);
  return Array.from({ length: Math.max(1, Math.ceil(group.length / COLUMNS)) }, (_, index) => ({
    heading: index === 0 ? `${name}(${group.length})` : '',
    pets: group.slice(index * COLUMNS, (index + 1) * COLUMNS),
  }));
}

export const heightOfLine = ({ heading }: CardLine) => CARD_HEIGHT + (heading ? TITLE_HEIGHT : 0);

const card = (column: number) => view(() => PetCardItem, { x: (column - (COLUMNS - 1) / 2) * CARD_PITCH, y: 0 });

const PetCardListViewH = bind(
  CBaseView,
  {
    titleTF: title('', { x: 0, y: CARD_HEIGHT / 2, size: 32, color: Look.ink }),
    cardOne: card(0),
    cardTwo: card(1),
    cardThree: card(2),
    cardFour: card(3),
  },
  { w: 640, h: CARD_HEIGHT },
);

/** One line of cards. The groups are cut into lines, so that of hundreds of cards only those in view are made. */
@component('PetCardListView')
export class PetCardListView extends PetCardListViewH {
  setData({ heading, pets }: CardLine): void {
    this.titleTF.text = heading;
    for (const [index, item] of this.cards.entries()) {
      const pet = pets[index];
      item.visible = !!pet;
      item.y = heading ? -TITLE_HEIGHT / 2 : 0;
      if (pet) item.setData(pet);
    }
  }

  getItem(index: number): PetCardItem | undefined {
    return this.cards[index]?.visible ? this.cards[index] : undefined;
  }

  showRedPoints(): void {
    for (const item of this.cards) item.showRedPoint();
  }

  private get cards(): PetCardItem[] {
    return [this.cardOne, this.cardTwo, this.cardThree, this.cardFour];
  }
}
