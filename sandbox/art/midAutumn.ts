import { fill, line, type Picture } from './Picture';
import { Ink, mix } from './palette';
import { oval, times } from './paths';

/** A lantern of silk between two caps of gold; when it is dim its candle is out. */
export function lantern(isDim: boolean): Picture {
  const silk = isDim ? '#8c4c4a' : '#ef5f37';
  const rib = mix(silk, '#3a0f12', 0.45);
  const gold = isDim ? '#a98a55' : '#f4c95a';
  const ribs = [20, 50, 76].map((rx) => line(oval(92, 104, rx, 78), rib, 2.5, 0.6)).join('');
  const cap = (y: number) => `M60 ${y}H124L118 ${y + 14}H66Z`;
  const threads = times(5, (i) => `M${80 + i * 6} 200V${226 - Math.abs(i - 2) * 3}`);
  return {
    width: 184,
    height: 232,
    body:
      (isDim ? '' : fill(oval(92, 104, 91, 100), '#ffc46a', 0.2)) +
      line('M92 2V18', gold, 4) +
      line(threads, isDim ? '#8c4c4a' : '#f4c95a', 4) +
      fill(oval(92, 104, 86, 81), Ink.ink) +
      fill(oval(92, 104, 82, 77), silk) +
      ribs +
      fill(oval(92, 108, 60, 62), isDim ? '#c9948a' : '#ffe6a6', isDim ? 0.25 : 0.75) +
      [16, 180].map((y) => fill(cap(y), gold) + line(cap(y), Ink.ink, 3)).join(''),
  };
}

/** The sign of a place where a wish can be made. */
export function addWish(): Picture {
  const plus = 'M52 28V76M28 52H76';
  return {
    width: 104,
    height: 104,
    body:
      fill(oval(52, 52, 46), '#fff4d4', 0.85) +
      `<path d="${oval(52, 52, 44)}" fill="none" stroke="#b2452c" stroke-width="4" stroke-dasharray="10 8"/>` +
      line(plus, '#b2452c', 11),
  };
}
