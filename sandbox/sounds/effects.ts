import { bell, drum, flute, knock, pitchOf, pluck, whoosh } from './instruments';
import { Score } from './Score';

const run = (score: Score, steps: readonly number[], gap: number, loudness = 0.6): Score => {
  steps.forEach((step, i) => {
    score.add(i * gap, 1.4, loudness, pluck(pitchOf(step)));
  });
  return score;
};

const tap = () => new Score(0.12).add(0, 0.12, 1, knock(540)).add(0, 0.05, 0.25, whoosh(0.05, 0.5));

const coins = () => {
  const score = new Score(0.7);
  [0, 0.05, 0.11, 0.18].forEach((at, i) => {
    score.add(at, 0.5, 0.6 - i * 0.1, bell(1480 + i * 220, 0.3));
  });
  return score;
};

const reward = () => run(new Score(1.8), [10, 12, 14, 15], 0.09).add(0.36, 1.4, 0.5, bell(880, 1.2)).echo(0.3);

const rise = () =>
  run(new Score(2.2), [5, 7, 9, 10, 12, 14, 15, 17], 0.07).add(0.56, 1.6, 0.7, bell(587, 1.6)).echo(0.35);

const victory = () =>
  run(new Score(2.6).add(0, 0.8, 0.9, drum(58)).add(0.25, 0.8, 0.9, drum(58)), [10, 12, 14, 15, 17], 0.14)
    .add(0.6, 1.6, 0.3, flute(pitchOf(20), 1.5))
    .add(0.7, 1.8, 0.6, bell(294, 1.8))
    .echo(0.35);

const defeat = () => run(new Score(2.6), [12, 10, 9, 7, 5], 0.26).add(0, 1.4, 0.8, drum(46, 1.2)).echo(0.4);

const opening = () =>
  new Score(1.8)
    .add(0, 0.5, 0.7, drum(64))
    .add(0.18, 0.5, 0.8, drum(64))
    .add(0.36, 1.2, 1, drum(50, 1))
    .add(0.36, 1.4, 0.5, bell(196, 1.4))
    .echo(0.3);

const blow = () => new Score(0.4).add(0, 0.4, 1, drum(96, 0.22)).add(0, 0.1, 0.5, whoosh(0.1, 0.9));

const blade = () => new Score(0.55).add(0, 0.28, 1, whoosh(0.28, 0.8)).add(0.16, 0.38, 0.28, bell(2310, 0.25));

const clash = () => new Score(0.35).add(0, 0.12, 1, knock(320)).add(0.02, 0.33, 0.4, bell(1760, 0.2));

const force = () => new Score(1.1).add(0, 0.6, 0.9, whoosh(0.6, 0.35)).add(0.42, 0.68, 0.9, drum(52, 0.6)).echo(0.3);

const string = () => run(new Score(1.1), [10, 14], 0.08).echo(0.2);

/** The first word that the name contains decides. What is heard often is quiet. */
const BY_WORD: [words: RegExp, loudness: number, make: () => Score][] = [
  [/dianji|click|anniu|btn|tap/, 0.2, tap],
  [/waller|gold|jinbi|coin|buy/, 0.28, coins],
  [/win|shengli/, 0.6, victory],
  [/fail|shibai|dead|death/, 0.5, defeat],
  [/break/, 0.3, clash],
  [/_gs|start|kaishi/, 0.6, opening],
  [/gongxi|reward|huode|get/, 0.45, reward],
  [/up$|shengji|jingjie|lv|zjsj|tupo/, 0.45, rise],
  [/jian|dao|sword|blade|qiang/, 0.35, blade],
  [/hit|quan|shouji|attack/, 0.4, blow],
  [/skill|neigong|zhang|fx/, 0.45, force],
];

export function effectSound(name: string): Uint8Array {
  const [, loudness, make] = BY_WORD.find(([words]) => words.test(name)) ?? [/./, 0.3, string];
  return make().toWav(loudness);
}
