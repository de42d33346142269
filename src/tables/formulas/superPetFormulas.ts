import { formula } from '../core/FormulaMap';

// One base attribute of a spirit pet: its aptitude decides how much each level adds.
formula('SUPER_PET:BASE_VALUE', ['init', 'intelligence', 'intelligenceRate', 'level'], (v) => {
  return Math.floor(v.init * (1 + v.level * (0.05 + (v.intelligence * v.intelligenceRate) / 10_000)));
});
