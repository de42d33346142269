import { Brush } from './Brush';
import { framed } from './landscape';
import { fill, gradient, inked, line, type Picture } from './Picture';
import { Ink, mix } from './palette';

interface Ravine {
  sky: string;
  ground: string;
  rock: string;
  glow: string;
}

/** From the valley's mouth to its depth. */
const RAVINES: readonly Ravine[] = [
  { sky: '#c9b48a', ground: '#a08a5e', rock: '#6e5d44', glow: '#f0d9a0' },
  { sky: '#8fa9a4', ground: '#6f8a7c', rock: '#3f5a5a', glow: '#d3efe0' },
  { sky: '#9a86a8', ground: '#766484', rock: '#463a58', glow: '#e6cff0' },
  { sky: '#a05a48', ground: '#7c3f38', rock: '#3f2226', glow: '#ffb06a' },
];

const ravineOf = (number: number): Ravine => RAVINES[number - 1] ?? (RAVINES[0] as Ravine);

/** Where the path turns on the map: from its lower edge past all enemies to the gate. */
const TURNS: readonly (readonly [number, number])[] = [
  [300, 1440],
  [90, 960],
  [320, 840],
  [560, 940],
  [570, 650],
  [320, 570],
  [60, 660],
  [120, 480],
  [320, 470],
  [320, 330],
];

function path(width: number, color: string, opacity = 1): string {
  const [[x, y], ...rest] = TURNS as [readonly [number, number], ...(readonly [number, number])[]];
  const curves = rest.slice(0, -1).map(([tx, ty], index) => {
    const [nx, ny] = rest[index + 1] as readonly [number, number];
    return `Q${tx} ${ty} ${(tx + nx) / 2} ${(ty + ny) / 2}`;
  });
  return line(`M${x} ${y}${curves.join('')}L320 330`, color, width, opacity);
}

/** A wall of rock at one side, with its teeth towards the middle. */
function cliff(brush: Brush, { rock, glow }: Ravine, isLeft: boolean, depth: number): string {
  const at = (inward: number) => (isLeft ? inward : 640 - inward).toFixed(0);
  const edge: string[] = [];
  for (let y = 0; y <= 1400; y += 70) {
    edge.push(`L${at(depth * brush.between(0.35, 1))} ${y}`, `L${at(depth * brush.between(0.2, 0.55))} ${y + 36}`);
  }
  const color = mix(rock, glow, depth > 90 ? 0.16 : 0);
  return inked(`M${at(-20)} -20${edge.join('')}L${at(-20)} 1460Z`, color);
}

function stones(brush: Brush, { rock, glow }: Ravine): string {
  return Array.from({ length: 26 }, () => {
    const [x, y, size] = [brush.between(60, 580), brush.between(360, 1380), brush.between(8, 22)];
    const stone = `M${x - size} ${y}Q${x - size * 0.7} ${y - size * 1.3} ${x} ${y - size}Q${x + size} ${y - size * 0.9} ${x + size} ${y}Z`;
    return fill(stone, mix(rock, glow, brush.between(0.1, 0.35)), 0.8);
  }).join('');
}

/** A gate with horns at the end of the way. */
function gate({ rock, glow }: Ravine): string {
  return (
    fill('M200 340Q320 120 440 340Z', glow, 0.5) +
    inked('M216 350L228 190L262 190L268 350Z', rock) +
    inked('M372 350L378 190L412 190L424 350Z', rock) +
    inked('M176 196Q196 150 184 108Q226 150 320 150Q414 150 456 108Q444 150 464 196Q320 168 176 196Z', Ink.lacquer) +
    fill('M268 350L268 226Q320 190 372 226L372 350Z', '#1a1214')
  );
}

/** A chapter's map: the way up through the ravine. */
export function valleyMap(number: number): Picture {
  const ravine = ravineOf(number);
  const brush = new Brush(`valley${number}`);
  const body =
    `<defs>${gradient('v', ravine.sky, ravine.ground, mix(ravine.ground, ravine.rock, 0.5))}</defs>` +
    `<rect width="640" height="1400" fill="url(#v)"/>` +
    stones(brush, ravine) +
    path(84, mix(ravine.ground, ravine.rock, 0.6), 0.7) +
    path(68, mix(ravine.ground, ravine.glow, 0.55)) +
    gate(ravine) +
    [true, false].map((isLeft) => cliff(brush, ravine, isLeft, 100) + cliff(brush, ravine, isLeft, 60)).join('');
  return { width: 640, height: 1400, body };
}

/** The gate between its cliffs, from near by. */
export function valleyGate(number: number, height = 224): Picture {
  const { body } = valleyMap(number);
  return {
    width: 624,
    height,
    body: `<svg width="624" height="${height}" viewBox="0 ${104 + (224 - height) / 4} 640 ${(height * 640) / 624}">${body}</svg>`,
  };
}

export function valleyBanner(number: number): Picture {
  const { body, ...size } = valleyGate(number);
  return framed(new Brush(`valley banner${number}`), size, () => body);
}
