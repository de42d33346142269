import { expect, test } from 'vitest';
import { App } from '#framework/App';
import { frames, startGui } from '#test/startGui';
import { LayerType } from '#ui/layers/LayerType';
import { createView } from '#ui/layout/bind';
import { CartGradeList } from './CartGradeList';

test('more grades than there is room for scroll to the one that would set out now', () => {
  startGui();
  const list = createView(CartGradeList);
  App.gui.getLayerByName(LayerType.UI)?.addChildLast(list);
  const gradesInSight = (chosen: number) => {
    const qualities = [1, 2, 3, 4, 5, 6, 7];
    list.show(
      qualities.map((quality) => ({ picture: '', name: '', quality, rewards: [], isChosen: quality === chosen })),
    );
    frames(2);
    return qualities.filter((quality) => list.rowList.getCell(quality - 1));
  };
  expect(gradesInSight(2)).toEqual([2, 3, 4, 5, 6]);
  expect(gradesInSight(7)).toEqual([3, 4, 5, 6, 7]);
});
