import { numberOf } from '../skeletons/looks';
import {
  clash,
  claw,
  dart,
  dragon,
  fall,
  fire,
  fist,
  force,
  great,
  ice,
  sabre,
  spear,
  staff,
  sword,
  water,
} from './blows';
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

/** Cards are dealt: one brushes past the other. */
const cards = () => {
  const score = run(new Score(1.3), [12, 15, 17], 0.16, 0.35);
  for (let i = 0; i < 5; i++) score.add(i * 0.08, 0.09, 0.9, whoosh(0.09, 0.6));
  return score.echo(0.2);
};

const reward = () => run(new Score(1.8), [10, 12, 14, 15], 0.09).add(0.36, 1.4, 0.5, bell(880, 1.2)).echo(0.3);

const rise = () =>
  run(new Score(2.2), [5, 7, 9, 10, 12, 14, 15, 17], 0.07).add(0.56, 1.6, 0.7, bell(587, 1.6)).echo(0.35);

/** A new realm: rarer than a level, and heard by the mountains. */
const breakthrough = () => rise().add(0, 2.2, 0.8, bell(147, 2)).add(0, 0.8, 0.5, drum(73, 0.7));

const victory = () =>
  run(new Score(3.1).add(0, 0.8, 0.5, drum(87)).add(0.25, 0.8, 0.5, drum(87)), [10, 12, 14, 15, 17], 0.14)
    .add(0.6, 1.6, 0.3, flute(pitchOf(20), 1.5))
    .add(0.7, 1.8, 0.6, bell(294, 1.8))
    .echo(0.35);

const defeat = () => run(new Score(3.4), [12, 10, 9, 7, 5], 0.26).add(0, 1.2, 0.2, drum(73, 1)).echo(0.4);

const opening = () =>
  new Score(1.8)
    .add(0, 0.5, 0.7, drum(98))
    .add(0.18, 0.5, 0.8, drum(98))
    .add(0.36, 1, 0.9, drum(73, 0.8))
    .add(0.36, 1.4, 0.5, bell(196, 1.4))
    .echo(0.3);

/** A chapter begins: a temple bell, and a phrase of the chapter's own on the flute. */
const chapter = (name: string) => {
  const score = new Score(4).add(0, 3, 0.8, bell(147, 3));
  const first = 10 + (numberOf(name) % 7);
  const phrase = [
    [0, 2, 1, 3],
    [3, 1, 2, 0],
    [0, 3, 2, 1],
  ][name.length % 3];
  phrase.forEach((step, i) => {
    score.add(0.5 + i * 0.55, 1, 0.4, flute(pitchOf(first + step), i === 3 ? 1 : 0.7));
  });
  return score.echo(0.4);
};

/** Our own art is broken off: lower, and it falls. */
const brokenOff = () =>
  new Score(0.4).add(0, 0.2, 1, knock(300)).add(0.07, 0.2, 0.8, knock(215)).add(0, 0.4, 0.3, bell(740, 0.25));

/** Two things become one: both notes meet in a third. */
const fused = () =>
  run(new Score(2), [8, 17], 0.02)
    .add(0.3, 1.5, 0.7, pluck(pitchOf(12)))
    .add(0.3, 0.7, 0.4, drum(87, 0.5))
    .add(0.34, 1.6, 0.6, bell(440, 1.5))
    .echo(0.3);

/** A pet is bathed. */
const splash = () => new Score(0.8).add(0, 0.3, 1, whoosh(0.3, 0.3, 0.12)).add(0.18, 0.5, 0.6, whoosh(0.5, 0.2, 0.2));

/** An art has gained a level: heard many times in a row, so it is soon over. */
const stronger = () => {
  const score = new Score(1.1);
  [12, 14, 17].forEach((step, i) => {
    score.add(i * 0.06, 0.6, 0.6, pluck(pitchOf(step)));
  });
  return score.echo(0.15);
};

const string = () => run(new Score(1.1), [10, 14], 0.08).echo(0.2);

/** The first word that the name contains decides. What is heard often is quiet. */
const BY_WORD: [words: RegExp, loudness: number, make: (name: string) => Score][] = [
  [/xilian/, 0.1, splash],
  [/dianji|click|anniu|btn|tap/, 0.09, tap],
  [/card/, 0.12, cards],
  [/zhangjie|chapter/, 0.13, chapter],
  [/waller|gold|jinbi|coin|buy/, 0.09, coins],
  [/win(?!g)|shengli/, 0.17, victory],
  [/fail|shibai/, 0.14, defeat],
  [/dead|death/, 0.08, fall],
  [/break_ower/, 0.08, brokenOff],
  [/break/, 0.08, clash],
  [/_gs|start|kaishi/, 0.1, opening],
  [/gongxi|reward|huode|get/, 0.14, reward],
  [/zhaoshi_up/, 0.1, stronger],
  [/jingjie|tupo/, 0.16, breakthrough],
  [/fuse/, 0.14, fused],
  [/up$|shengji|lv|zjsj/, 0.14, rise],
  [/fire|huo/, 0.11, fire],
  [/water|shui/, 0.1, water],
  [/_ice|bing/, 0.1, ice],
  [/dragon/, 0.13, dragon],
  [/great|juexue/, 0.13, great],
  [/anqi|dart/, 0.07, dart],
  [/claw|zhua/, 0.09, claw],
  [/jian|sword/, 0.09, sword],
  [/dao|sabre|blade/, 0.1, sabre],
  [/qiang|spear/, 0.09, spear],
  [/gun|staff/, 0.09, staff],
  [/hit|quan|shouji|attack/, 0.1, fist],
  [/skill|neigong|zhang|fx/, 0.11, force],
];

export function effectSound(name: string): Uint8Array {
  const [, loudness, make] = BY_WORD.find(([words]) => words.test(name)) ?? [/./, 0.11, string];
  return make(name).toWav(loudness);
}
