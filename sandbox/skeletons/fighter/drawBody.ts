import { Drawing, INK } from '../Drawing';
import type { FighterLook, Mantle } from './fighterLook';

const MANTLES: Record<Mantle, (torso: Drawing, look: FighterLook) => void> = {
  armour: (torso, { metal }) => {
    torso.form('-16 -126!, -5 -130!, 3 -125, 11 -130!, 19 -125!, 15 -111, 11 -99!, -11 -99!', metal, 1.3);
    for (const y of [-119, -112, -105]) torso.stroke(`-12 ${y}, 2 ${y + 2}, 14 ${y}`, 0.9, INK, 0.5);
    torso.dot(4, -115, 5.4).dot(4, -115, 4.4, '#f0cf7a');
  },
  fur: (torso) =>
    torso.form(
      '-22 -126!, -18 -131!, -19 -137!, -11 -137!, -5 -140!, 3 -130, 11 -139!, 16 -136!, 22 -135!, 21 -129!, 25 -124!, 17 -122!, 14 -117!, 8 -119!, 4 -112!, -2 -119!, -9 -117!, -13 -122!',
      '#c9c4bc',
      1.1,
    ),
  scarf: (torso, { sash }) =>
    torso
      .form('7 -126!, 14 -126!, 18 -114, 21 -103!, 12 -106!, 10 -116', sash, 1)
      .form('-10 -137, 3 -133, 14 -137, 16 -129, 5 -122, -10 -128', sash, 1.1)
      .stroke('-7 -132, 4 -128, 13 -132', 0.8, INK, 0.45),
  beads: (torso) => {
    for (let bead = 0; bead <= 8; bead++) {
      const [x, y] = [4 - 11 * Math.cos(bead * 0.393), -131 + 22 * Math.sin(bead * 0.393)];
      torso.dot(x, y, 3.4).dot(x - 0.2, y - 0.2, 2.6, '#8a3a26');
    }
  },
};

export function drawTorso(look: FighterLook): Drawing {
  const { robe, robeShade, trim, inner, sash, metal, mantle } = look;
  const torso = new Drawing()
    .form(
      '-18 -126, -9 -133, 2 -134, 12 -132.5, 18 -125, 15 -111, 10.6 -100, 12 -88, -12 -88, -11.4 -101, -16 -114',
      robe,
      1.7,
    )
    .wash('-18 -130, -8 -128, -7 -110, -4 -96, -4 -86, -20 -86', robeShade, 0.75)
    .wash('-4 -136, 10 -136, 8 -124, 4 -113, 0 -124', inner, 1)
    .stroke('9 -133, 6 -122, 1 -110, -7 -98', 5.2, trim)
    .stroke('-4 -134, 0 -124, 4 -115', 4.6, trim)
    .stroke('11 -132, 8 -121, 3 -109, -5 -97', 0.8)
    .stroke('7 -133.5, 4 -122, -1 -111', 0.7)
    .stroke('12 -118, 9 -108, 9 -100', 0.8, INK, 0.5)
    .stroke('-12 -118, -9 -108, -10 -101', 0.8, INK, 0.5)
    .form('-13 -99!, 0 -96.5, 12.5 -99.5!, 13 -88!, 0 -85.5, -13.5 -88!', sash, 1.2)
    .wash('-14 -91, 0 -88, 14 -91, 14 -84, -14 -84', INK, 0.25)
    .form('2 -97.5, 7 -97.5, 8 -92, 6.5 -87, 2.5 -87, 1 -92', metal, 0.9)
    .dot(4.5, -92.2, 1.8, '#3f7d68');
  if (mantle) MANTLES[mantle](torso, look);
  return torso;
}

/** The robe below the belt: a front and a back panel that fly apart when the fighter moves. */
export function drawSkirt({ robe, robeShade, trim }: FighterLook, isBack: boolean): Drawing {
  const spots = isBack
    ? '-13 -91!, 2 -91!, 3 -70, 2 -48, 0 -24!, -10 -20, -24 -21!, -20 -44, -16 -68'
    : '-10 -91!, 13 -91!, 17 -70, 21 -46, 26 -24!, 13 -18, -7 -21!, -8 -46, -9 -70';
  const drawing = new Drawing().form(spots, robe, 1.7);
  if (isBack) {
    return drawing
      .wash('-14 -92, -4 -92, -8 -60, -16 -20, -28 -18', robeShade, 0.8)
      .wash('-26 -27, -10 -26.5, 3 -30, 3 -16, -26 -16', trim, 1)
      .stroke('-25 -26.5, -10 -26, 1 -29.5', 0.8)
      .stroke('-8 -88, -10 -60, -14 -32', 1.1, INK, 0.55);
  }
  return drawing
    .wash('-11 -92, -4 -92, -4 -60, 0 -16, -12 -16', robeShade, 0.7)
    .wash('-10 -28.5, 10 -25, 27 -30, 29 -15, -10 -15', trim, 1)
    .stroke('-7.6 -28, 10 -24.6, 25 -29.5', 0.8)
    .stroke('6 -88, 8 -62, 11 -34', 1.2, INK, 0.55)
    .stroke('11 -86, 14 -64, 18 -40', 0.9, INK, 0.45);
}

export function drawSashEnd({ sash, metal }: FighterLook): Drawing {
  return new Drawing()
    .form('1 -91!, 7 -91!, 9 -72, 8 -54, 11 -38!, 3 -40!, 3 -56, 3 -74', sash, 1)
    .wash('5 -92, 10 -92, 12 -36, 6 -36, 6 -70', INK, 0.2)
    .stroke('3.6 -43, 7 -42, 10 -41.4', 1, metal);
}

export function drawThigh({ robeShade }: FighterLook, x: number): Drawing {
  return new Drawing(x, 0)
    .form('-7 -90, 6.5 -90, 7 -66, 5.6 -44, -5 -44, -7.5 -68', robeShade, 1.4)
    .wash('-8 -92, -2 -92, -2 -40, -8 -40', INK, 0.18);
}

export function drawShin({ robeShade, trim }: FighterLook, x: number): Drawing {
  return new Drawing(x, 0)
    .form('-6 -50, 5.6 -50, 5.4 -34, 4.6 -20, -4.6 -20, -6 -36', robeShade, 1.3)
    .form('-5.6 -31!, 5.4 -31!, 5 -10, 5 -5, -5 -5, -5 -14', '#3a3440', 1.3)
    .stroke('-5 -28, 0 -26.6, 5 -28', 1.5, trim)
    .stroke('-4 -18, 0 -17, 4 -18', 0.8, '#8f8a92', 0.6);
}

export function drawFoot(_look: FighterLook, x: number): Drawing {
  return new Drawing(x, 0)
    .form('-5 -11, 4.6 -11, 8 -6.5, 14 -4.2, 14.5 -0.6!, -5.4 -0.6!', '#3a3440', 1.3)
    .stroke('-5 -1.2, 4 -1, 14 -1.2', 1.5, '#cfc2a6');
}
