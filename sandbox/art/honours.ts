import { fill, line, type Picture } from './Picture';
import { Ink, mix, QUALITY_COLORS } from './palette';

const METALS = [Ink.gold, '#8d99a6', '#a86f48'];

const HEMS: Readonly<Record<string, string>> = {
  swallowtail: 'L98 124L56 102L14 124',
  pointed: 'L98 96L56 126L14 96',
  square: 'L98 116Q77 106 56 116T14 116',
};

const numberOf = (name: string) => Number(/\d+$/.exec(name)?.[0] ?? 1);

/** A step of the podium, in the metal of its place. */
function pedestal(name: string): Picture {
  const metal = METALS[numberOf(name) - 1] ?? Ink.gold;
  const height = numberOf(name) === 1 ? 128 : 96;
  const dark = mix(metal, Ink.ink, 0.55);
  const body =
    fill(`M8 14H168V${height}H8Z`, dark) +
    line(`M14 22V${height - 10}M162 22V${height - 10}`, metal, 1.5, 0.7) +
    fill('M12 0H164L176 10V16H0V10Z', metal) +
    fill(`M2 ${height - 6}H174V${height}H2Z`, mix(metal, Ink.ink, 0.25));
  return { width: 176, height, body };
}

/** A guild's flag without its totem, hanging from a rod. */
function cloth(name: string): Picture {
  const color = mix(QUALITY_COLORS[numberOf(name) % 6 || 6] ?? Ink.cinnabar, Ink.ink, 0.3);
  const shape = `M14 10H98${HEMS[name.split('_')[2] ?? ''] ?? HEMS.square}Z`;
  return {
    width: 112,
    height: 128,
    body: fill(shape, color) + line(shape, Ink.gold, 3) + line('M5 9H107', Ink.wood, 7),
  };
}

export const HONOUR_PICTURES = [
  [/^pedestal_\d$/, pedestal],
  [/^corps_cloth_/, cloth],
] as const;
