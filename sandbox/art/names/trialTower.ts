import { roof } from '../drawScenery';
import { cloudSeat } from '../marks';
import { fill, gradient, inked, line, type Picture } from '../Picture';
import { Ink, mix } from '../palette';
import { oval, rect, times } from '../paths';

const [WIDTH, HEIGHT, EAVES] = [560, 176, 40];
const MIDDLE = WIDTH / 2;
const LAMPLIGHT = '#ffc861';

const lattice = (x: number, color: string) =>
  inked(rect(x, 56, 64, 76), mix(LAMPLIGHT, color, 0.5)) +
  line(
    times(3, (i) => `M${x + 16 * (i + 1)} 56v76M${x} ${56 + 19 * (i + 1)}h64`),
    Ink.wood,
    2,
  );

/** One storey of the tower, open in the middle, where its guard stands. */
function storey(wall: string): Picture {
  const body =
    `<defs>${gradient('hall', '#4a3526', '#8a5f35')}</defs>` +
    inked(rect(60, EAVES - 8, 440, HEIGHT - EAVES + 8), wall) +
    inked(rect(164, EAVES, 232, HEIGHT - EAVES), 'url(#hall)') +
    fill(oval(MIDDLE, 96, 96, 56), LAMPLIGHT, 0.22) +
    lattice(84, wall) +
    lattice(412, wall) +
    [60, 152, 396, 488].map((x) => inked(rect(x, EAVES - 8, 12, HEIGHT - EAVES + 8), Ink.lacquer)).join('') +
    inked(rect(48, HEIGHT - 24, 464, 10), Ink.lacquer) +
    line(
      times(19, (i) => `M${64 + 24 * i} ${HEIGHT - 14}v12`),
      Ink.lacquer,
      4,
    ) +
    roof(WIDTH, 4, EAVES - 4);
  return { width: WIDTH, height: HEIGHT, body };
}

/** What the lowest storey stands on, above the clouds. */
function base(): Picture {
  const stone = '#7c6f63';
  const body = [0, 1, 2]
    .map((step) => inked(rect(44 - 14 * step, 4 + 42 * step, 472 + 28 * step, 42), mix(stone, Ink.ink, 0.12 * step)))
    .join('');
  const clouds = times(3, (i) => `<g transform="translate(${168 * i - 8} 90) scale(.6)">${cloudSeat().body}</g>`);
  return { width: WIDTH, height: HEIGHT, body: body + clouds };
}

function spire(): Picture {
  const body =
    line(`M${MIDDLE} 8V112`, Ink.gold, 8) +
    [40, 64, 88].map((y, i) => inked(oval(MIDDLE, y, 14 + 5 * i, 9), Ink.gold)).join('') +
    roof(WIDTH, 112, 60);
  return { width: WIDTH, height: HEIGHT, body };
}

export default {
  tower_storey_0: () => storey('#b9a184'),
  tower_storey_1: () => storey('#a9a08f'),
  tower_storey_2: () => storey('#9db0a2'),
  tower_storey_3: () => storey('#b4958a'),
  tower_base: base,
  tower_spire: spire,
};
