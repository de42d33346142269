import { Brush } from './Brush';
import { fill, type Picture } from './Picture';
import { brushWords } from './words';

/** Words that say something good for whom they rise from. */
const GOOD = /闪避|格挡|护盾|战意|轻身|迅捷/;

/** A word that rises from a fighter. */
export function popWords(text: string): Picture {
  const width = text.length * 44 + 16;
  const [color, edge] = GOOD.test(text) ? ['#c9f4ff', '#17446e'] : ['#ffd0c0', '#6e1a2a'];
  return {
    width,
    height: 60,
    body: `<g transform="translate(${width / 2} 45)">${brushWords(text, 44, color, edge)}</g>`,
  };
}

/** Red ink, thrown behind the number of a critical hit. */
export function critSplash(): Picture {
  const brush = new Brush('crit');
  const star = (scale: number) => {
    const points = Array.from({ length: 26 }, (_, i) => {
      const far = (i % 2 ? brush.between(0.52, 0.62) : brush.between(0.8, 1)) * scale;
      const turn = (i / 26) * 2 * Math.PI;
      return `${Math.round(160 + Math.cos(turn) * far * 158)} ${Math.round(76 + Math.sin(turn) * far * 74)}`;
    });
    return `M${points.join('L')}Z`;
  };
  return { width: 320, height: 152, body: fill(star(1), '#7a1410', 0.85) + fill(star(0.86), '#d8321f', 0.95) };
}

/** Darkens the scene while a companion strikes. */
export function spaceShade(): Picture {
  return { width: 8, height: 8, body: fill('M0 0h8v8H0Z', '#0b0d33', 0.76) };
}
