import { VAT } from '#features/themedEvents/gala/wine/view/vatSize';
import { fill, gradient, line, type Picture } from './Picture';
import { Ink, mix } from './palette';
import { oval, rect, times } from './paths';
import { brushWords } from './words';

const { w: width, h: height, rim, inner } = VAT;
const middle = width / 2;
const side = (width - inner.w) / 2;
const BRONZE = '#b98a3e';
const bottom = rim + inner.h;

/** The dark inside of the vat. */
export function vatBack(): Picture {
  const body =
    `<defs>${gradient('g', '#2c3a33', '#16211d')}</defs>` +
    fill(rect(side, rim, inner.w, inner.h), 'url(#g)') +
    fill(oval(middle, rim, inner.w / 2, 24), '#1b2823') +
    line(oval(middle, rim, inner.w / 2, 24), BRONZE, 8);
  return { width, height, body };
}

/** What stands before the wine: glass, hoops, the foot and a red paper with the sign for wine. */
export function vatFront(): Picture {
  const hoop = (y: number, tall: number) => {
    const [left, right] = [side - 6, width - side + 6];
    const band = `M${left} ${y}Q${middle} ${y + 40} ${right} ${y}v${tall}Q${middle} ${y + tall + 40} ${left} ${y + tall}Z`;
    return (
      fill(band, BRONZE) +
      line(band, Ink.ink, 3) +
      line(`M${left + 8} ${y + 6}Q${middle} ${y + 44} ${right - 8} ${y + 6}`, '#ffe2a0', 3, 0.7)
    );
  };
  const paper = `M${middle} 196L${middle + 76} 272L${middle} 348L${middle - 76} 272Z`;
  const body =
    fill(rect(side + 10, rim + 20, 18, inner.h - 40), '#ffffff', 0.22) +
    fill(rect(side + 36, rim + 28, 6, inner.h - 56), '#ffffff', 0.16) +
    fill(rect(width - side - 22, rim + 20, 10, inner.h - 40), '#ffffff', 0.12) +
    line(`M${side} ${rim}V${bottom}M${width - side} ${rim}V${bottom}`, mix(BRONZE, Ink.ink, 0.3), 6) +
    fill(paper, '#b8291d', 0.92) +
    line(paper, '#e8b45a', 4) +
    `<g transform="translate(${middle} 300)">${brushWords('酒', 80, '#ffe2a0')}</g>` +
    hoop(rim - 4, 14) +
    hoop(bottom - 40, 28) +
    fill(
      `M${side - 14} ${bottom}Q${middle} ${bottom + 44} ${width - side + 14} ${bottom}L${width - side + 4} ${height - 4}H${side - 4}Z`,
      Ink.lacquer,
    ) +
    line(
      `M${side - 14} ${bottom}Q${middle} ${bottom + 44} ${width - side + 14} ${bottom}L${width - side + 4} ${height - 4}H${side - 4}Z`,
      Ink.ink,
      3,
    );
  return { width, height, body };
}

/** As much as fills the vat; its surface lies on top. */
export function wine(): Picture {
  const size = { width: inner.w, height: inner.h + 32 };
  const bubbles = times(14, (i) =>
    oval(24 + ((i * 83) % (inner.w - 48)), 70 + ((i * 131) % (inner.h - 80)), 3 + (i % 3)),
  );
  const body =
    `<defs>${gradient('g', '#e8a03a', '#c4622a', '#7c2a1c')}${gradient('s', '#ffd98a', '#f0b04e')}</defs>` +
    fill(`M0 16H${size.width}V${size.height}H0Z`, 'url(#g)') +
    fill(bubbles, '#ffe6b0', 0.4) +
    fill(oval(size.width / 2, 16, size.width / 2, 15), 'url(#s)') +
    line(oval(size.width / 2, 17, size.width / 2 - 26, 8), '#fff3cf', 3, 0.7);
  return { ...size, body };
}

/** Poured from a jar above. */
export function wineStream(): Picture {
  const body =
    `<defs>${gradient('g', ['#ffe2a0', 0.95], '#f0b04e')}</defs>` +
    fill(`M6 0H18Q16 200 20 ${inner.h}H4Q8 200 6 0Z`, 'url(#g)') +
    line(`M10 0V${inner.h}`, '#fff8e2', 2, 0.8);
  return { width: 24, height: inner.h, body };
}

/** Tilted, its mouth at the lower left. */
export function wineJar(): Picture {
  const jar = 'M-22 -64H22V-48Q60 -36 60 8Q60 56 28 64H-28Q-60 56 -60 8Q-60 -36 -22 -48Z';
  const body =
    `<g transform="translate(84 72) rotate(-112)">${fill(jar, '#6d4630')}${line(jar, Ink.ink, 4)}` +
    fill('M-52 -6H52V28H-52Z', '#b8291d') +
    line('M-52 -6H52M-52 28H52', '#e8b45a', 3) +
    line('M-40 -26Q-46 8 -34 48', '#ffffff', 5, 0.25) +
    `${fill(rect(-26, -70, 52, 12), '#8c6244')}${line(rect(-26, -70, 52, 12), Ink.ink, 3)}</g>`;
  return { width: 160, height: 144, body };
}

/** A red packet that lies, with its flap at the left. */
export function redPacket(): Picture {
  const edge = 'M14 3H626Q637 3 637 14V130Q637 141 626 141H14Q3 141 3 130V14Q3 3 14 3Z';
  const body =
    `<defs>${gradient('g', '#c93a2b', '#a3241b')}</defs>${fill(edge, 'url(#g)')}` +
    fill('M14 3H116Q152 72 116 141H14Q3 141 3 130V14Q3 3 14 3Z', '#8f1d16', 0.7) +
    line('M116 3Q152 72 116 141', '#e8b45a', 3) +
    line(
      times(5, (i) => `M${250 + i * 84} 141q21 -30 42 0m21 0q21 -30 42 0`),
      '#e8b45a',
      2,
      0.3,
    ) +
    line(edge, Ink.ink, 3) +
    line('M18 10H622Q630 10 630 18V126Q630 134 622 134H18Q10 134 10 126V18Q10 10 18 10Z', '#e8b45a', 1.5, 0.8);
  return { width: 640, height: 144, body, slice: [20, 20, 20, 140] };
}
