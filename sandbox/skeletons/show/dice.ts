import { die } from '../../art/diceBoard';
import { Drawing } from '../Drawing';
import type { Mote, Show } from './Mote';
import { spray } from './Mote';
import { DUST, glow, LIGHTS, ring, spark, twinkle } from './shapes';

const { gold } = LIGHTS;
const STEADY = [0, 0] as const;
const FACES = [1, 2, 3, 4, 5, 6].map((points) =>
  new Drawing().paste(die(points), '-50 -50!, 50 -50!, 50 50!, -50 50!'),
);
/** Seconds that a face is seen while the die tumbles, longer and longer. */
const TUMBLES = [0.05, 0.05, 0.06, 0.06, 0.07, 0.07, 0.08, 0.09, 0.1, 0.12];
const WAY = TUMBLES.reduce((sum, each) => sum + each);
/** How long the result can be read. */
const REST = 0.75;

const faceOf = (points: number) => FACES[points - 1] as Drawing;

/** Thrown from the side it bounces twice. */
function placeAt(time: number) {
  const share = time / WAY;
  const height = share < 0.5 ? 190 * Math.sin(share * 2 * Math.PI) : 70 * Math.sin((share - 0.5) * 2 * Math.PI);
  return { x: -240 * (1 - share) ** 1.6, y: Math.abs(height), turn: 540 * (1 - share) ** 1.4 };
}

function roll(points: number): Mote[] {
  let time = 0;
  const tumble = TUMBLES.map((life, i): Mote => {
    const [from, to] = [placeAt(time), placeAt(time + life)];
    time += life;
    return {
      drawing: faceOf(1 + ((points + i * 5) % 6)),
      at: time - life,
      life,
      x: [from.x, to.x],
      y: [from.y, to.y],
      turn: [from.turn, to.turn],
      fade: STEADY,
      pace: 'even',
    };
  });
  return [
    { drawing: glow(gold), at: WAY, life: REST, size: [2, 4], opacity: 0.8 },
    { drawing: ring(gold), at: WAY, life: 0.4, size: [0.4, 1.3] },
    { drawing: DUST, at: WAY, life: 0.4, y: -46, size: [0.8, 2] },
    ...tumble,
    { drawing: faceOf(points), at: WAY, life: REST, size: [1.3, 1], fade: STEADY },
    ...spray({ drawing: spark(gold), at: WAY, life: 0.4 }, { count: 10, reach: 130 }),
  ];
}

const vanish = (points: number): Mote[] => [
  { drawing: faceOf(points), life: 0.25, y: [0, 46], size: [1, 0.2], turn: [0, 200], fade: [0, 0.5], pace: 'plunging' },
  ...spray({ drawing: twinkle(gold), at: 0.12, life: 0.35, y: 30 }, { count: 7, reach: 80 }),
];

/** A die for every number that it can show: "4" throws it, "4_xiaoshi" takes it away. */
export function rollingDie(): Show {
  return Object.fromEntries(
    FACES.flatMap((_, index) => [
      [`${index + 1}`, roll(index + 1)],
      [`${index + 1}_xiaoshi`, vanish(index + 1)],
    ]),
  );
}
