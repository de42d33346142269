import type { AnimationJson } from '#engine/spine/SkeletonJson';
import { along, animateBones, type BoneMove, wave } from '../animateBones';
import { flash } from '../fighter/fightMoves';

type Moment = Record<string, BoneMove>;

const LEGS = ['backFar', 'frontFar', 'backNear', 'frontNear'];

/** What a moment leaves out stands as drawn; the tail always swings. */
function moment(share: number, own: Moment, swing = 6): Moment {
  const all: Moment = { body: { x: 0, y: 0, turn: 0 }, trunk: { y: 0, turn: 0 }, neck: { turn: 0 }, head: { turn: 0 } };
  all.jaw = { turn: 0 };
  for (const leg of LEGS) {
    all[leg] = { turn: 0 };
    all[`${leg}2`] = { turn: 0 };
  }
  for (let link = 1; link <= 4; link++) all[`tail${link}`] = { turn: wave(share, -link * 0.14) * swing };
  for (const [bone, move] of Object.entries(own)) all[bone] = { ...all[bone], ...move };
  return all;
}

function breathe(share: number): Moment {
  const breath = wave(share);
  return moment(share, {
    trunk: { y: breath * 1.4 },
    neck: { turn: wave(share, -0.1) * 2.5 },
    head: { turn: wave(share, -0.2) * -3 },
    jaw: { turn: -3 + wave(share, 0.1, 2) * 2 },
  });
}

/** Each leg swings a little later than the one before it. */
function gallop(share: number, reach: number, lift: number): Moment {
  const own: Moment = {
    trunk: { y: Math.abs(wave(share)) * lift, turn: wave(share, 0.1) * (lift / 2) },
    neck: { turn: wave(share, 0.3) * -lift * 0.6 },
    head: { turn: wave(share, 0.45) * lift * 0.5 },
  };
  LEGS.forEach((leg, i) => {
    const shift = [0.08, 0.52, 0, 0.6][i];
    own[leg] = { turn: wave(share, shift) * reach };
    own[`${leg}2`] = { turn: -Math.max(0, wave(share, shift + 0.25)) * reach * 1.5 };
  });
  return moment(share, own, 10);
}

/** Crouches, jumps at the enemy with open jaws, and returns. */
function pounce(share: number, far: number): Moment {
  const at = (...stops: [number, number][]) => along(share, ...stops);
  const own: Moment = {
    body: {
      x: at([0, 0], [0.25, -16], [0.42, far], [0.62, far + 4], [1, 0]),
      y: at([0, 0], [0.25, 0], [0.36, 26], [0.46, 6], [0.6, 0], [1, 0]),
      turn: at([0, 0], [0.25, -4], [0.36, 14], [0.48, -8], [1, 0]),
    },
    trunk: { y: at([0, 0], [0.25, -12], [0.38, 4], [0.55, -4], [1, 0]) },
    neck: { turn: at([0, 0], [0.25, -14], [0.4, 16], [0.5, -16], [1, 0]) },
    head: { turn: at([0, 0], [0.25, 12], [0.4, 14], [0.48, -10], [1, 0]) },
    jaw: { turn: at([0, 0], [0.25, -6], [0.38, -34], [0.46, 0], [1, 0]) },
  };
  LEGS.forEach((leg, i) => {
    const isFront = i % 2 === 1;
    own[leg] = {
      turn: at([0, 0], [0.25, isFront ? 20 : -14], [0.38, isFront ? 62 : -48], [0.5, isFront ? 18 : -16], [1, 0]),
    };
    own[`${leg}2`] = { turn: at([0, 0], [0.25, isFront ? -30 : 20], [0.38, isFront ? -34 : -20], [0.55, 0], [1, 0]) };
  });
  return moment(share, own, 4);
}

function flinch(share: number): Moment {
  const back = along(share, [0, 0], [0.25, 1], [1, 0]);
  return moment(share, {
    body: { x: -14 * back, turn: 5 * back },
    neck: { turn: 22 * back },
    head: { turn: 12 * back },
    jaw: { turn: -20 * back },
  });
}

/** Quick: the idle battle plays it at half the speed. */
function fall(share: number): Moment {
  const down = along(share, [0, 0.1], [0.32, 1], [1, 1]);
  const thrown = along(share, [0, 0.2], [0.15, 1], [0.34, 0], [0.43, 0.14], [0.52, 0], [1, 0]);
  const own: Moment = {
    body: { x: -96 * (1 - (1 - share) ** 5), y: 76 * thrown - 26 * down, turn: 38 * thrown },
    trunk: { turn: 6 * down },
    neck: { turn: -34 * down },
    head: { turn: -10 * down },
    jaw: { turn: -12 * down },
  };
  LEGS.forEach((leg, i) => {
    own[leg] = { turn: (i % 2 ? 64 : -58) * down };
    own[`${leg}2`] = { turn: (i % 2 ? 14 : -16) * down };
  });
  return moment(share, own, 6 * (1 - down));
}

const appear = (share: number): Moment => {
  const away = along(share, [0, 1], [0.6, 0], [1, 0]);
  const landing = gallop(share * 0.5, 20 * away, 6);
  landing.body = { x: -60 * away, y: 110 * away, turn: 10 * away };
  return landing;
};

export function beastMoves(): Record<string, AnimationJson> {
  const idle = animateBones({ duration: 1.8, move: breathe });
  const attack = animateBones({ duration: 0.85, move: (share) => pounce(share, 34) });
  const leap = animateBones({ duration: 1.1, move: (share) => pounce(share, 70) });
  return {
    idle,
    idle2: idle,
    run: animateBones({ duration: 0.5, move: (share) => gallop(share, 42, 9) }),
    walk: animateBones({ duration: 1, move: (share) => gallop(share, 18, 2.5) }),
    attack,
    skill_1: attack,
    skill_2: leap,
    skill_3: leap,
    skill_4: leap,
    skill_5: leap,
    skill_6: leap,
    skill_7: leap,
    dash: animateBones({ duration: 0.3, move: (share) => gallop(share, 48, 9) }),
    flip: animateBones({ duration: 0.5, move: flinch }),
    buff: animateBones({ duration: 0.7, move: flinch }),
    hit: animateBones({ duration: 0.4, move: flinch }),
    dodge: animateBones({ duration: 0.5, move: flinch }),
    death: animateBones({ duration: 0.8, move: fall, slots: flash('splash', 0, 0.4) }),
    enter: animateBones({ duration: 0.75, move: appear }),
    exit: animateBones({ duration: 0.75, move: (share) => appear(1 - share) }),
    win: animateBones({ duration: 1.2, move: (share) => gallop(share, 8, 8) }),
  };
}
