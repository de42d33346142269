import { Drawing, INK } from '../Drawing';
import type { Disguise, FighterLook } from './fighterLook';

const DRAW: Record<Disguise, (look: FighterLook) => Drawing> = {
  mask: ({ robeShade }) =>
    new Drawing()
      .form('-8 -153!, 4 -151, 16.6 -152!, 15 -143, 9 -132!, 0 -139, -7 -145', robeShade, 1.1)
      .stroke('0 -147, 7 -144, 14 -146', 0.9, '#fff', 0.25),
  beard: ({ hair }) =>
    new Drawing()
      .form(
        '-6 -153!, -1 -147, 6 -148, 10 -148.4, 15.4 -149!, 18 -140!, 14 -139!, 13 -130!, 8 -134!, 2 -130!, 0 -136!, -7 -137!',
        hair,
        1,
      )
      .stroke('6 -144.6, 9.4 -144, 12.6 -145', 1.6, '#c9705a'),
  eyePatch: () => new Drawing().stroke('-10 -152, 4 -158, 15 -166', 1.6).dot(5.2, -154.6, 4.2),
  headband: ({ sash }) =>
    new Drawing()
      .form('-14 -166!, 2 -170, 17.6 -168!, 17.6 -162!, 2 -163, -14 -159!', sash, 1)
      .dot(8, -166, 1.6, '#f0cf7a'),
  strawHat: () =>
    new Drawing()
      .form('-38 -160!, -16 -174, 1 -195!, 20 -177, 42 -166!, 2 -161', '#c9a868', 1.4)
      .wash('-40 -160, 1 -196, -6 -160', '#6f5230', 0.4)
      .stroke('1 -192, 8 -176, 14 -163', 0.8, INK, 0.5)
      .stroke('1 -192, 15 -176, 30 -166', 0.8, INK, 0.5)
      .stroke('1 -192, -10 -174, -22 -162', 0.8, INK, 0.5),
  turban: ({ inner, sash }) =>
    new Drawing()
      .form('-15 -140!, -19 -160, -17 -180, -4 -193, 12 -189, 21 -175, 18 -161!, 4 -164, -5 -158', inner, 1.3)
      .stroke('-17 -166, 0 -174, 16 -184', 1.2, INK, 0.45)
      .stroke('-14 -182, 4 -176, 19 -166', 3.4, sash),
  furCap: ({ robeShade, inner }) =>
    new Drawing()
      .form('-13 -170, -10 -187, 2 -195, 14 -187, 17 -170', robeShade, 1.3)
      .form(
        '-17 -144!, -20 -160, -18 -173!, -9 -176!, -3 -174!, 4 -178!, 10 -175!, 20 -175!, 21 -163!, 10 -163, -3 -161, -7 -146!',
        inner,
        1.2,
      ),
  demonFace: ({ sash, light }) =>
    new Drawing()
      .form('-4 -168!, -14 -180, -12 -198!, -7 -182, 2 -172!', '#f3ead8', 1.1)
      .form('10 -171!, 19 -182, 22 -198!, 24 -180, 16 -166!', '#f3ead8', 1.1)
      .form('-5 -164, 4 -172, 16 -168, 18 -154, 15 -143, 8 -137!, -1 -143, -5 -152', sash, 1.2)
      .blot('0 -158!, 8 -154!, 3 -152', light)
      .blot('17 -158!, 11 -154!, 15 -152', light)
      .form('3 -146!, 15 -146!, 13 -141!, 11 -144!, 7 -144!, 5 -141!', '#fffaf0', 0.7),
};

/** Hats, masks and beards, by which the figures of a chapter are told apart. */
export function drawDisguise(look: FighterLook): Drawing[] {
  return (look.disguise ?? []).map((each) => DRAW[each](look));
}
