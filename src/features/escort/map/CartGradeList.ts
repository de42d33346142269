import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { type CartGrade, CartGradeRow } from './CartGradeRow';

/** Five grades in sight. */
const SIZE = { w: 568, h: 600 };

const CartGradeListH = bind(
  CBaseView,
  { rowList: list(() => CartGradeRow, { x: 0, y: 0, ...SIZE, pad: 4, grow: false }) },
  SIZE,
);

/** The grades of carts from the lowest up. The one that would set out now is in sight. */
@component('CartGradeList')
export class CartGradeList extends CartGradeListH {
  show(grades: CartGrade[]): void {
    const { rowList } = this;
    const chosen = grades.findIndex(({ isChosen }) => isChosen);
    const isAnother = !rowList.array[chosen]?.isChosen;
    rowList.array = grades;
    if (isAnother) rowList.scrollTo(chosen);
  }
}
