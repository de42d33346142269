import { gilded } from './mainScreen';
import { gradient, type Picture } from './Picture';
import { Ink, mix, QUALITY_COLORS } from './palette';
import { qualityIn } from './qualities';
import { brushWords } from './words';

const PALE_GOLD = '#fff1c4';

const halo = (color: string, x: number, y: number, radius: number) =>
  `<radialGradient id="halo"><stop offset=".35" stop-color="${color}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>` +
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="url(#halo)"/>`;

/** A stitched book that shines in the colour of a quality. */
function book(name: string): Picture {
  const color = QUALITY_COLORS[qualityIn(name)] ?? Ink.wood;
  const stitches = [52, 70, 90, 108].map((y) => `M50 ${y}h10`).join('');
  const body =
    halo(mix(color, '#ffffff', 0.25), 80, 80, 80) +
    `<rect x="54" y="43" width="60" height="80" rx="3" fill="${Ink.paper}" stroke="${Ink.ink}" stroke-width="3"/>` +
    `<rect x="49" y="38" width="60" height="80" rx="3" fill="${color}" stroke="${Ink.ink}" stroke-width="3"/>` +
    `<path d="M60 40v76${stitches}" stroke="${Ink.paper}" stroke-width="2" fill="none"/>` +
    `<rect x="79" y="44" width="24" height="52" fill="${Ink.paper}"/>` +
    `<g transform="translate(91 66)">${brushWords('秘', 21, Ink.ink)}</g><g transform="translate(91 89)">${brushWords('籍', 21, Ink.ink)}</g>`;
  return { width: 160, height: 160, body };
}

/** A scroll that hangs from a rod; the chosen one is red and lit. */
function hangingScroll(name: string): Picture {
  const [high, low, rim] = name.endsWith('_on') ? ['#c9482f', '#6e1d18', PALE_GOLD] : ['#3b4a66', '#1a2233', '#77809a'];
  const rod = (y: number) =>
    `<rect x="2" y="${y}" width="140" height="14" rx="6" fill="${Ink.wood}" stroke="${Ink.ink}" stroke-width="3"/>`;
  const body =
    gradient('silk', high, low) +
    `<path d="M28 30L72 3L116 30" fill="none" stroke="${rim}" stroke-width="3"/>` +
    `<rect x="10" y="34" width="124" height="344" fill="url(#silk)" stroke="${Ink.ink}" stroke-width="3"/>` +
    `<rect x="17" y="50" width="110" height="314" fill="none" stroke="${rim}" stroke-width="2"/>${rod(26)}${rod(372)}`;
  return { width: 144, height: 400, body };
}

/** "lottery_weapon_剑_sword": an emblem over a sign. */
function weapon(name: string): Picture {
  const [, , sign = '', emblem = ''] = name.split('_');
  const body = `${gilded(emblem, 56, 56, 96)}<g transform="translate(56 204)">${brushWords(sign, 84, PALE_GOLD, Ink.ink)}</g>`;
  return { width: 112, height: 224, body };
}

function lantern(): Picture {
  const frame = `<rect x="34" y="34" width="108" height="108" rx="12" fill="${Ink.night}" stroke="${PALE_GOLD}" stroke-width="3"/>`;
  return { width: 176, height: 176, body: halo('#ffc861', 88, 88, 88) + frame };
}

/** Lacquer with a golden lozenge, for a card that lies face down. */
function cardBack(): Picture {
  const body =
    gradient('lacquer', '#9c3226', Ink.lacquer) +
    `<rect x="3" y="3" width="94" height="118" rx="8" fill="url(#lacquer)" stroke="${Ink.ink}" stroke-width="3"/>` +
    `<rect x="9" y="9" width="82" height="106" rx="4" fill="none" stroke="${Ink.gold}" stroke-width="2"/>` +
    `<path d="M50 13L88 62L50 111L12 62Z" fill="${Ink.ink}" fill-opacity=".3" stroke="${Ink.gold}" stroke-opacity=".6"/>`;
  return { width: 100, height: 124, body, slice: [12, 12, 12, 12] };
}

export const LOTTERY_PICTURES: readonly (readonly [words: RegExp, draw: (name: string) => Picture])[] = [
  [/^lottery_book_/, book],
  [/^lottery_scroll_/, hangingScroll],
  [/^lottery_weapon_/, weapon],
  [/^lottery_card_back$/, cardBack],
  [/^lottery_lantern$/, lantern],
];
