import { afterEach, expect, test, vi } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { Director } from '#engine/scene/Director';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { rows } from '#tables/core/TableWriter';
import { useTables } from '#test/useTables';
import { createView } from '#ui/layout/bind';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { AttrTextItem } from './AttrTextItem';

afterEach(() => vi.restoreAllMocks());

test('an attribute is shown as name and value, and a tap explains it unless its table row forbids that', () => {
  useTables(
    rows(PlayValuesLO, [
      { id: 'HP', proName: '生命' },
      { id: 'HIDDEN', proName: '暗劲', noShow: true },
    ]),
  );
  const show = vi.spyOn(TipsMgr, 'show').mockResolvedValue();
  const item = createView(AttrTextItem);
  Director.ins.root.addChildLast(item);
  const texts = ['HP', 'HIDDEN'].map((type) => {
    item.dataSource = { type, value: 120 };
    item.show();
    TouchInput.ins.start(0, 0);
    TouchInput.ins.end(0, 0);
    return item.nameTF.text;
  });
  expect(texts).toEqual(['生命：120', '暗劲：120']);
  expect(show.mock.calls.map((call) => call[2])).toEqual(['HP']);
});
