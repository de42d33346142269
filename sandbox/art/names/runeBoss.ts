import { Brush } from '../Brush';
import { line, type Picture } from '../Picture';
import { oval, times } from '../paths';

const GLOW = '#f0a050';

/** A circle of runes, which shines on the ground behind a boss. */
function circle(): Picture {
  const brush = new Brush('rune');
  const rune = (turn: number) => {
    const strokes = times(3, () => {
      const [x, y] = [brush.between(-12, 12), brush.between(-12, 12)];
      return `M${x.toFixed(1)} ${y.toFixed(1)}l${brush.between(-14, 14).toFixed(1)} ${brush.between(-14, 14).toFixed(1)}`;
    });
    return `<g transform="rotate(${turn * 30}) translate(0 -204)">${line(`${strokes}M-10 0h20`, GLOW, 4)}</g>`;
  };
  const rings = [236, 176, 120].map((radius, index) => line(oval(0, 0, radius), GLOW, 5 - index)).join('');
  const star = [0, 1]
    .map((turn) => `<g transform="rotate(${turn * 60})">${line('M0 -176L152 88H-152Z', GLOW, 3)}</g>`)
    .join('');
  const body = `<g transform="translate(240 240)" opacity=".75">${rings}${star}${times(12, rune)}</g>`;
  return { width: 480, height: 480, body };
}

export default {
  rune_circle: circle,
  bg_rune_boss_1: 'bg_stage_moon_red',
  bg_rune_boss_2: 'bg_stage_moon_blue',
  bg_rune_boss_3: 'bg_stage_moon_purple',
};
