import type { Hints } from '#test/hints';
import { openPlate } from './TurntableParser';

const draws = (button: string, count: number) => Array.from({ length: count }, () => [button, 'hurryBox']).flat();

export const hints: Hints = {
  holdings: () => ({ plate: openPlate()?.info }),
  // The dot is lit until the last draw is paid, and an empty outer ring has to be filled again before.
  dots: {
    UniversePlateView: [
      ...draws('tenCost/drawBtn', 5),
      'resetBtn',
      ...draws('tenCost/drawBtn', 2),
      ...draws('oneCost/drawBtn', 10),
    ],
  },
};
