import { expect, test } from 'vitest';
import { withoutEmpties } from './withoutEmpties';

test('only the fields of records are left out', () => {
  const member = { _cls_: 'Sex', name: 'MALE', ordinal: 0 };
  const sent = {
    ids: [],
    counts: {},
    text: '',
    left: 0,
    isOver: false,
    rows: [[], 0, { ids: [] }],
    byId: { 7: 0, ITEM: {} },
  };
  const kept = { rows: [[], 0, {}], byId: { 7: 0, ITEM: {} } };
  expect(withoutEmpties(sent)).toEqual(kept);
  expect(withoutEmpties({ _cls_: 'model.Result', code: 0, content: [] })).toHaveProperty('content', []);
  const bytes = new Uint8Array();
  expect(withoutEmpties({ bytes, member })).toEqual({ bytes, member });
});
