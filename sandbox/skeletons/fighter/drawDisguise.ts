import { Drawing, INK } from '../Drawing';
import type { Disguise, FighterLook } from './fighterLook';

const DRAW: Record<Disguise, (head: Drawing, look: FighterLook) => void> = {
  mask: (head, { robeShade }) =>
    head
      .form('-8 -153!, 4 -151, 16.6 -152!, 15 -143, 9 -132!, 0 -139, -7 -145', robeShade, 1.1)
      .stroke('0 -147, 7 -144, 14 -146', 0.9, '#fff', 0.25),
  beard: (head, { hair }) =>
    head
      .form(
        '-6 -153!, -1 -147, 6 -148, 10 -148.4, 15.4 -149!, 18 -140!, 14 -139!, 13 -130!, 8 -134!, 2 -130!, 0 -136!, -7 -137!',
        hair,
        1,
      )
      .stroke('6 -144.6, 9.4 -144, 12.6 -145', 1.6, '#c9705a'),
  eyePatch: (head) => head.stroke('-10 -152, 4 -158, 15 -166', 1.6).dot(5.2, -154.6, 4.2),
  headband: (head, { sash }) =>
    head.form('-14 -166!, 2 -170, 17.6 -168!, 17.6 -162!, 2 -163, -14 -159!', sash, 1).dot(8, -166, 1.6, '#f0cf7a'),
  strawHat: (head) =>
    head
      .form('-38 -160!, -16 -174, 1 -195!, 20 -177, 42 -166!, 2 -161', '#c9a868', 1.4)
      .wash('-40 -160, 1 -196, -6 -160', '#6f5230', 0.4)
      .stroke('1 -192, 8 -176, 14 -163', 0.8, INK, 0.5)
      .stroke('1 -192, 15 -176, 30 -166', 0.8, INK, 0.5)
      .stroke('1 -192, -10 -174, -22 -162', 0.8, INK, 0.5),
  turban: (head, { inner, sash }) =>
    head
      .form('-15 -140!, -19 -160, -17 -180, -4 -193, 12 -189, 21 -175, 18 -161!, 4 -164, -5 -158', inner, 1.3)
      .stroke('-17 -166, 0 -174, 16 -184', 1.2, INK, 0.45)
      .stroke('-14 -182, 4 -176, 19 -166', 3.4, sash),
  furCap: (head, { robeShade, inner }) =>
    head
      .form('-13 -170, -10 -187, 2 -195, 14 -187, 17 -170', robeShade, 1.3)
      .form(
        '-17 -144!, -20 -160, -18 -173!, -9 -176!, -3 -174!, 4 -178!, 10 -175!, 20 -175!, 21 -163!, 10 -163, -3 -161, -7 -146!',
        inner,
        1.2,
      ),
  demonFace: (head, { sash, light }) =>
    head
      .form('-4 -168!, -14 -180, -12 -198!, -7 -182, 2 -172!', '#f3ead8', 1.1)
      .form('10 -171!, 19 -182, 22 -198!, 24 -180, 16 -166!', '#f3ead8', 1.1)
      .form('-5 -164, 4 -172, 16 -168, 18 -154, 15 -143, 8 -137!, -1 -143, -5 -152', sash, 1.2)
      .blot('0 -158!, 8 -154!, 3 -152', light)
      .blot('17 -158!, 11 -154!, 15 -152', light)
      .form('3 -146!, 15 -146!, 13 -141!, 11 -144!, 7 -144!, 5 -141!', '#fffaf0', 0.7),
  wrinkles: (head) =>
    head
      .stroke('2 -152, 5 -151, 7.6 -152', 0.6, INK, 0.5)
      .stroke('7.6 -149.6, 5.4 -147, 5 -144', 0.7, INK, 0.5)
      .stroke('4 -162.4, 8 -163, 12.6 -162.4', 0.6, INK, 0.45),
  scar: (head) => head.stroke('-1 -153, 2 -150, 6 -148.6', 1.3, '#9c3f35').stroke('3.6 -152, 0.6 -148', 0.9, '#9c3f35'),
  moustache: (head, { hair }) =>
    head.form('9.6 -148.6, 15 -147.6, 18 -140!, 13.6 -145, 9.6 -146.4, 5 -145, 0.6 -139!, 3 -147', hair, 0.6),
  goatee: (head, { hair }) =>
    head
      .form('5 -142!, 8.6 -142.6, 12 -143!, 11.6 -134, 8.6 -123!, 6 -134', hair, 0.7)
      .stroke('9 -147.6, 5 -146.6, 2.6 -140', 1.6, hair)
      .stroke('10.4 -147.6, 13.6 -146.6, 15.4 -141', 1.5, hair),
  veil: (head, { metal }) =>
    head
      .blot('-6 -153!, 5 -151, 16.6 -152!, 17 -141, 10 -127!, 0 -133, -6 -142', '#f4fbf2', 0.82)
      .stroke('-7 -153.4, 5 -151, 17 -152.2', 1.1, metal)
      .stroke('4 -149, 4 -141, 6 -133', 0.6, INK, 0.25)
      .stroke('11 -149, 12 -141, 11 -132', 0.6, INK, 0.25),
  lotusLeaf: (head) =>
    head
      .stroke('0 -182, 0 -189, 5 -194', 2.6, '#3f6a48')
      .form(
        '-27 -163!, -17 -176, 0 -184, 18 -180, 30 -168!, 21 -166, 13 -170, 3 -167, -7 -169, -17 -163',
        '#6fae6c',
        1.2,
      )
      .stroke('0 -183, -9 -176, -16 -166', 0.8, INK, 0.4)
      .stroke('0 -183, 3 -176, 3 -168', 0.8, INK, 0.4)
      .stroke('0 -183, 13 -177, 21 -168', 0.8, INK, 0.4),
  scholarCap: (head, { sash, inner }) =>
    head
      .form('-14 -163!, -15 -186!, 2 -193!, 18 -187!, 17.6 -166!, 3 -167.6', sash, 1.2)
      .wash('-16 -194, 1 -194, 0 -160, -16 -160', INK, 0.25)
      .form('5 -175!, 11 -175!, 11 -169.6!, 5 -169.6!', inner, 0.7),
  helmet: (head, { metal, sash }) =>
    head
      .form('3 -183, 2 -193, -10 -196, -23 -187, -28 -172!, -17 -181, -6 -185', sash, 1)
      .form(
        '-19 -141!, -16 -160, -13 -175, 1 -184, 15 -177, 19.6 -162!, 13 -163.6!, 9.6 -160!, 6 -164!, -3 -162!, -4.6 -143!',
        metal,
        1.3,
      )
      .wash('-22 -184, -6 -180, -7 -160, -8 -138, -22 -138', INK, 0.25)
      .stroke('-15 -164, 2 -169, 18.6 -166', 2.6, '#c9a24b')
      .dot(9.6, -168.4, 2.4, sash),
  blossom: (head, { sash, metal }) => {
    for (let petal = 0; petal < 5; petal++) {
      const [x, y] = [-7 + Math.cos(petal * 1.257) * 3.8, -170 + Math.sin(petal * 1.257) * 3.8];
      head.dot(x, y, 3.2, sash).dot(x, y, 2.2, '#fff', 0.45);
    }
    head.dot(-7, -170, 1.8, metal);
  },
  crescent: (head) =>
    head.form('-5 -188!, -4 -177, 5 -172, 14 -177, 15 -188!, 11 -180.6, 5 -178, -1 -180.6', '#f6dc84', 0.9),
  phoenixCrown: (head, { metal }) =>
    head
      .form(
        '-10 -171!, -18 -185!, -7 -180!, -6 -190!, 0 -182!, 4 -194!, 8 -182!, 15 -189!, 14 -179!, 24 -183!, 16 -170!, 4 -173.6',
        metal,
        0.9,
      )
      .dot(4, -179, 2.4, '#b23a2e')
      .stroke('22 -182, 23 -170, 22 -156', 0.9, metal)
      .dot(22, -156, 1.6, '#b23a2e'),
};

/** Hats, masks and beards, by which figures are told apart: all in one picture. */
export function drawDisguise(look: FighterLook): Drawing | undefined {
  if (!look.disguise?.length) return undefined;
  const head = new Drawing();
  for (const each of look.disguise) DRAW[each](head, look);
  return head;
}
