import { fill, inked, line, type Picture } from '../Picture';
import { Ink, mix, QUALITY_COLORS } from '../palette';
import { oval, polygon, times } from '../paths';
import { brushWords } from '../words';

const SIGNS = [...'徒师侠宗圣神'];
const MIDDLE = 128;

const octagon = (radius: number) =>
  polygon(
    Array.from({ length: 8 }, (_, i) => {
      const angle = ((i + 0.5) * Math.PI) / 4;
      return [MIDDLE + radius * Math.cos(angle), MIDDLE + radius * Math.sin(angle)] as const;
    }),
  );

/** The badge of a tier: from the fourth on rays surround it, and each tier has a stud more. */
function badge(tier: number): Picture {
  const color = QUALITY_COLORS[tier] ?? Ink.cinnabar;
  const metal = tier > 2 ? Ink.gold : mix('#9aa3ad', color, 0.25);
  const rays = times(16, (i) => {
    const ray = fill(`M${MIDDLE - 9} 40L${MIDDLE} ${i % 2 ? 14 : 2}L${MIDDLE + 9} 40Z`, mix(Ink.gold, color, 0.3));
    return `<g transform="rotate(${i * 22.5} ${MIDDLE} ${MIDDLE})">${ray}</g>`;
  });
  const studs = times(
    tier + 1,
    (i) =>
      `<g transform="rotate(${(i - tier / 2) * 22} ${MIDDLE} ${MIDDLE})">${inked(oval(MIDDLE, 39, 6), Ink.paper)}</g>`,
  );
  const body =
    (tier > 2 ? rays : '') +
    inked(octagon(100), metal) +
    inked(octagon(82), mix(color, Ink.ink, 0.25)) +
    line(octagon(72), mix(color, Ink.paper, 0.5), 3) +
    studs +
    `<g transform="translate(${MIDDLE} ${MIDDLE + 36})">${brushWords(SIGNS[tier] ?? '', 104, Ink.paper, Ink.ink)}</g>`;
  return { width: 256, height: 256, body };
}

export default {
  ...Object.fromEntries(SIGNS.map((_, tier) => [`fighting_stage_${tier + 1}`, () => badge(tier)])),
  img_icon_duanweidi: 'ui_plate',
  img_ljt_xing01: 'star',
  img_ljt_xing02: 'star_off',
};
