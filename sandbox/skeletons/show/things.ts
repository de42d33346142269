import { Drawing, INK } from '../Drawing';
import { LIGHTS, polar, steps } from './shapes';

const { gold, blood, steel, venom, violet } = LIGHTS;

export const STONE = new Drawing()
  .form('-18 -4!, -8 -16!, 10 -15!, 19 -2!, 11 14!, -11 13!', '#b0a494', 2)
  .wash('-20 4!, 4 2!, 20 -6!, 20 18!, -20 18!', INK, 0.3);

/** Stands on its point; 380 high. */
export const PESTLE = new Drawing()
  .form('0 0!, -40 -130!, -26 -170!, 26 -170!, 40 -130!', gold.main, 3)
  .wash('0 0!, -40 -130!, -26 -170!, 0 -170!', gold.core, 0.7)
  .form('-14 -170!, -19 -230, -14 -290!, 14 -290!, 19 -230, 14 -170!', blood.main, 3)
  .form('-46 -166, -40 -190, 0 -198, 40 -190, 46 -166, 0 -160', gold.main, 3)
  .form('0 -384!, -22 -350, -52 -326, -34 -288, 0 -278, 34 -288, 52 -326, 22 -350', gold.main, 3)
  .stroke('0 -372, -20 -326, -6 -286', 8, gold.core)
  .stroke('2 -372, 22 -326, 8 -286', 6, gold.deep)
  .dot(0, -232, 13, gold.deep)
  .dot(0, -232, 10, gold.core);

/** A staff with golden ends that stands on the origin; 560 high. */
export const PILLAR = [0, -450].reduce(
  (pillar, y) =>
    pillar
      .form(`-44 ${y}!, -44 ${y - 110}!, 44 ${y - 110}!, 44 ${y}!`, gold.main, 3)
      .wash(`-32 ${y}!, -32 ${y - 110}!, -14 ${y - 110}!, -14 ${y}!`, gold.core, 0.8)
      .stroke(`-44 ${y - 22}, 0 ${y - 16}, 44 ${y - 22}`, 6, gold.deep)
      .stroke(`-30 ${y - 50}, -12 ${y - 66}, 8 ${y - 46}, 30 ${y - 60}`, 6, gold.deep)
      .stroke(`-44 ${y - 94}, 0 ${y - 88}, 44 ${y - 94}`, 6, gold.deep),
  new Drawing()
    .form('-37 -100!, -37 -460!, 37 -460!, 37 -100!', blood.main, 3)
    .wash('-27 -100!, -27 -460!, -13 -460!, -13 -100!', blood.core, 0.6)
    .wash('16 -100!, 16 -460!, 40 -460!, 40 -100!', blood.deep, 0.45),
);

/** A bell of light that stands on the origin, large enough for a man. */
export const BELL = new Drawing()
  .blot('-122 0!, -98 -50, -88 -170, -50 -232, 0 -242, 50 -232, 88 -170, 98 -50, 122 0!, 0 14', gold.main, 0.5)
  .stroke('-124 2, -98 -50, -88 -170, -50 -232, 0 -242, 50 -232, 88 -170, 98 -50, 124 2', 11, gold.deep)
  .stroke('-124 0, 0 14, 124 0', 11, gold.deep)
  .stroke('-98 -50, 0 -38, 98 -50', 7, gold.core)
  .stroke('-86 -172, 0 -160, 86 -172', 7, gold.core)
  .stroke('-22 -238, -16 -268, 16 -268, 22 -238', 12, gold.deep)
  .stroke('-72 -64, -68 -150, -44 -210', 10, gold.core, 0.9);

export const ZITHER = steps(5).reduce(
  (zither, i) => zither.stroke(`-96 ${i * 4 - 8}, 0 ${i * 5 - 10}, 92 ${i * 6 - 12}`, 1.8, gold.core),
  new Drawing()
    .stroke('98 12, 104 34, 98 56', 7, blood.main)
    .form(
      '-104 -12!, -60 -15, -48 -12, 50 -20, 66 -16, 104 -19!, 104 19!, 66 16, 50 20, -48 12, -60 15, -104 12!',
      '#6a3420',
      2,
    )
    .stroke('90 -18, 91 0, 90 18', 6, gold.main),
);

const FISH = 'M0-100A100 100 0 0 1 0 100A50 50 0 0 1 0 0A50 50 0 0 0 0-100';

/** 200 across, within the strokes of the eight signs. */
export const YIN_YANG = steps(24).reduce(
  (sign, i) => {
    const [turn, radius] = [Math.floor(i / 3) * 45, 114 + (i % 3) * 10];
    return sign.stroke([polar(turn - 11, radius), polar(turn, radius * 0.98), polar(turn + 11, radius)], 7, gold.main);
  },
  new Drawing()
    .dot(0, 0, 104, INK)
    .dot(0, 0, 100, steel.core)
    .paste(`<path d="${FISH}" fill="${INK}"/>`, '0 0')
    .dot(0, -50, 14, INK)
    .dot(0, 50, 14, steel.core),
);

/** Rears from its coil on the origin, with open jaws to the right; 290 high. */
export const COBRA = new Drawing()
  .stroke('-130 -30, -80 -6, 10 -4, 64 -28, 10 -56, -50 -70', 46, venom.deep)
  .stroke('-128 -30, -80 -7, 10 -5, 62 -28, 10 -55, -50 -70', 36, venom.main)
  .form('-20 -44, -66 -72, -66 -130, -40 -190, 0 -180, -24 -124, -22 -84, 20 -62', venom.main, 3)
  .form('-46 -130, -88 -186, -78 -250, -24 -286, 30 -258, 38 -200, -8 -140', violet.main, 3)
  .wash('-40 -120, -44 -200, -14 -256, 22 -240, 8 -190, -16 -120', venom.core, 0.9)
  .stroke('-40 -160, -22 -156, -6 -160', 4, venom.deep)
  .stroke('-40 -184, -16 -180, 4 -184', 4, venom.deep)
  .stroke('-34 -208, -10 -204, 12 -208', 4, venom.deep)
  .stroke('40 -248, 84 -240, 112 -250', 6, blood.main)
  .stroke('86 -240, 98 -234, 110 -228', 4, blood.main)
  .form('62 -262!, 60 -240!, 52 -260!', '#ffffff', 1)
  .form('-28 -266, 0 -292, 50 -286, 78 -264!, 26 -252!, 60 -224!, 14 -228, -18 -242', venom.main, 3)
  .form('18 -280!, 40 -272!, 24 -266', blood.main, 1.4);

export const STORM_CLOUD = new Drawing()
  .form('-84 18!, -66 -8, -40 -12!, -18 -38, 18 -32!, 46 -22, 54 -4!, 78 2, 86 18!, 0 26', '#4a4668', 2)
  .stroke('-52 10, -28 -6, -10 4, -24 12', 5, '#a8a4cc')
  .stroke('4 -18, 30 -10, 34 8, 16 6', 5, '#a8a4cc');
