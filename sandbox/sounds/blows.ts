import { bell, drum, flute, knock, pitchOf, whoosh } from './instruments';
import { Score } from './Score';

/** What weapons and arts sound like; each can be told from the others with closed eyes. */

export const fist = () => new Score(0.35).add(0, 0.35, 1, drum(96, 0.22)).add(0, 0.1, 0.6, whoosh(0.1, 0.6, 0.15));

export const sword = () => new Score(0.5).add(0, 0.12, 0.7, whoosh(0.12, 0.8, 0.15)).add(0, 0.5, 1, bell(2310, 0.4));

export const sabre = () =>
  new Score(0.45)
    .add(0, 0.3, 1.2, whoosh(0.3, 0.2, 0.12))
    .add(0, 0.3, 0.5, drum(82, 0.2))
    .add(0, 0.4, 0.5, bell(830, 0.2));

export const spear = () =>
  new Score(0.35)
    .add(0, 0.08, 0.5, whoosh(0.08, 0.6, 0.15))
    .add(0, 0.2, 1, knock(430))
    .add(0.07, 0.2, 0.9, knock(640));

export const staff = () =>
  new Score(0.35).add(0, 0.2, 0.9, knock(330)).add(0.012, 0.2, 0.6, knock(475)).add(0, 0.35, 0.5, drum(74, 0.25));

export const dart = () => new Score(0.25).add(0, 0.05, 0.7, whoosh(0.05, 0.9, 0.2)).add(0, 0.22, 0.6, bell(3080, 0.12));

export const claw = () => {
  const score = new Score(0.3);
  for (const at of [0, 0.06, 0.12]) score.add(at, 0.06, 1, whoosh(0.06, 0.7, 0.15));
  return score;
};

export const clash = () => new Score(0.35).add(0, 0.12, 1, knock(320)).add(0.02, 0.33, 0.4, bell(1760, 0.2));

/** A fighter goes down. */
export const fall = () =>
  new Score(0.6)
    .add(0, 0.3, 0.5, whoosh(0.3, 0.25))
    .add(0.2, 0.4, 1, drum(70, 0.3))
    .add(0.31, 0.29, 0.4, drum(92, 0.2));

export const force = () =>
  new Score(1.1).add(0, 0.6, 0.9, whoosh(0.6, 0.35)).add(0.42, 0.68, 0.6, drum(52, 0.6)).echo(0.3);

export const fire = () => {
  const score = new Score(1.1).add(0, 1, 1.1, whoosh(1, 0.45, 0.12)).add(0.05, 0.5, 0.5, drum(66, 0.4));
  for (const at of [0.31, 0.42, 0.49, 0.61, 0.66, 0.78]) score.add(at, 0.04, 0.25, knock(1500 + at * 900));
  return score;
};

export const water = () => {
  const score = new Score(1.5).add(0, 0.7, 1, whoosh(0.7, 0.16, 0.08)).add(0.2, 0.8, 0.5, whoosh(0.8, 0.24, 0.15));
  [17, 19, 16, 20].forEach((step, i) => {
    score.add(0.5 + i * 0.09, 0.12, 0.22, knock(pitchOf(step)));
  });
  return score.echo(0.25);
};

export const ice = () => {
  const score = new Score(1.1).add(0, 0.1, 0.6, knock(900));
  [1976, 2637, 2217, 2960, 3322].forEach((pitch, i) => {
    score.add(0.03 + i * 0.055, 0.7, 0.5 - i * 0.06, bell(pitch, 0.4));
  });
  return score.echo(0.2);
};

/** A dragon's voice: a deep pipe that slides away under a storm. */
export const dragon = () =>
  new Score(1.5)
    .add(0, 1.3, 0.4, flute(147, 1.3))
    .add(0.04, 1.2, 0.35, flute(155, 1.2))
    .add(0, 1.2, 1, whoosh(1.2, 0.3, 0.12))
    .add(0.1, 0.9, 0.5, drum(62, 0.7))
    .echo(0.3);

/** A great art begins: bronze, and the air is drawn in. */
export const great = () =>
  new Score(1.6)
    .add(0, 1.6, 0.9, bell(220, 1.5))
    .add(0, 0.8, 0.5, drum(58, 0.7))
    .add(0, 0.7, 0.5, whoosh(0.7, 0.5))
    .echo(0.35);
