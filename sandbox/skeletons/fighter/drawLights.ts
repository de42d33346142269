import { Drawing, INK, type Spot } from '../Drawing';

/** Lights of the moves, in front of the fighter: white ink with a breath of colour. */
export function drawSlash(color: string): Drawing {
  return new Drawing()
    .blot(
      '10 -196, 56 -186, 92 -148, 100 -100, 84 -58, 52 -28!, 74 -66, 82 -102, 70 -142, 44 -172, 10 -196!',
      color,
      0.55,
    )
    .blot('18 -192!, 58 -178, 86 -144, 94 -102, 80 -62, 58 -36!, 78 -72, 86 -104, 76 -140, 50 -170', '#fffdf4', 0.95)
    .stroke('30 -180, 66 -160, 88 -118, 84 -74', 2, '#fff')
    .stroke('4 -186, 44 -166, 66 -130, 68 -94', 1.4, color, 0.6);
}

export function drawThrust(color: string): Drawing {
  return new Drawing()
    .blot('20 -118!, 80 -132, 170 -120!, 80 -108', color, 0.45)
    .blot('30 -119!, 90 -125, 176 -120!, 90 -115', '#fffdf4', 0.95)
    .stroke('34 -132, 80 -136, 130 -130', 1.6, '#fff', 0.8)
    .stroke('40 -108, 84 -104, 124 -110', 1.6, '#fff', 0.8);
}

export function drawPalm(color: string): Drawing {
  const burst = new Drawing(92, -120).glow(0, 0, 46, color, 0.9).glow(0, 0, 22, '#fffdf4', 1);
  for (let ray = 0; ray < 9; ray++) {
    const angle = (ray / 9) * 2 * Math.PI + 0.3;
    const far = 34 + (ray % 3) * 9;
    burst.stroke([at(angle, 16), at(angle, far * 0.7), at(angle, far)], 3.4, '#fffdf4', 0.95);
  }
  return burst;
}

export function drawAura(color: string): Drawing {
  const aura = new Drawing(14, -100).glow(0, 0, 60, color, 0.55);
  for (let arm = 0; arm < 6; arm++) {
    const turn = (arm / 6) * 2 * Math.PI;
    aura.stroke([at(turn, 52), at(turn + 0.5, 44), at(turn + 1, 30), at(turn + 1.4, 16)], 2.6, '#fffdf4', 0.85);
  }
  return aura;
}

const at = (angle: number, radius: number): Spot => [Math.cos(angle) * radius, Math.sin(angle) * radius];

export function drawDust(): Drawing {
  const dust = new Drawing();
  for (const [x, r] of [
    [-52, 9],
    [-36, 14],
    [-16, 11],
    [10, 12],
    [30, 15],
    [50, 9],
  ] as const) {
    dust.glow(x, -r * 0.7, r * 1.6, '#8d8072', 0.55);
  }
  return dust.stroke('-64 -3, -30 -8, -8 -2', 2, '#6d6257', 0.5).stroke('6 -2, 34 -8, 66 -3', 2, '#6d6257', 0.5);
}

/** Ink that sprays backwards from a deadly blow. */
export function drawSplash(x: number, y: number): Drawing {
  const splash = new Drawing(x, y);
  for (let i = 0; i < 11; i++) {
    const angle = Math.PI * (0.72 + i * 0.066);
    const far = 70 + ((i * 47) % 66);
    const color = i % 3 === 1 ? '#a5281f' : INK;
    splash.stroke([at(angle, 8), at(angle, far * 0.6), at(angle, far)], 7 + (i % 3) * 4, color, 0.9);
    splash.dot(Math.cos(angle + 0.05) * (far + 14), Math.sin(angle + 0.05) * (far + 14), 2 + (i % 3) * 1.4, color);
  }
  return splash;
}
