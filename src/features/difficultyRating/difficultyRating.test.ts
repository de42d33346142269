import { expect, test } from 'vitest';
import { Director } from '#engine/scene/Director';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { rows } from '#tables/core/TableWriter';
import { DifficultyRatingConfigLO } from '#tables/main/DifficultyRatingConfigLO';
import { useTables } from '#test/useTables';
import { createView } from '#ui/layout/bind';
import { DifficultyRatingTips } from './view/DifficultyRatingTips';

// Red and green as tips show them: lightened for their dark ground.
test.each([
  [5, ['A', 'B'], '您<color=#f08888>领先</color>全服玩家进度，玩法难度提升，敌人A和B提升<color=#f08888>5%</color>'],
  [
    -3,
    ['A', 'B', 'C'],
    '您<color=#6bf07a>落后</color>全服玩家进度，玩法难度降低，敌人A、B和C降低<color=#6bf07a>3%</color>',
  ],
  [0, ['A'], '您<color=#f08888>领先</color>全服玩家进度，玩法难度提升，敌人A提升<color=#f08888>0%</color>'],
])('a rate of %i is told in words', (rate, names, text) => {
  useTables(
    rows(DifficultyRatingConfigLO, [{ id: 'TOWER', increaseAttrs: names }]),
    rows(
      PlayValuesLO,
      names.map((id) => ({ id, proName: id })),
    ),
  );
  const tips = createView(DifficultyRatingTips);
  Director.ins.root.addChildLast(tips);
  tips.setData('TOWER', rate);
  expect(tips.descHtml.text).toBe(text);
});
