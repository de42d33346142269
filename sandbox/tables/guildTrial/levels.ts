const FIGURES = [1209, 1203, 1309, 1409, 1109, 1509, 1201, 1402, 1503, 1302];
const NAMES = [...'一二三四五六七八九十'];
const [FIRST_LIFE, GROWTH] = [1_500_000, 1.5];

/** The figures of bosses and the strongest of those who follow them. */
const figureOf = (index: number) => FIGURES[index % FIGURES.length] ?? 1109;

/** The levels of the guild's trial. Each boss has a life that many battles share. */
export const TRIAL_LEVELS = Array.from({ length: 20 }, (_, index) => ({
  id: index + 1,
  name: `第${index < 10 ? '' : '十'}${NAMES[index % 10]}重`.replace('十十', '二十'),
  figure: figureOf(index),
  monsterId: 3401 + index,
  life: Math.round((FIRST_LIFE * GROWTH ** index) / 10_000) * 10_000,
  strength: Math.round(4000 * 1.25 ** Math.min(index, 12)),
}));
