import { Layout } from '#engine/layout/Layout';
import { Node } from '#engine/scene/Node';
import { Look, LookPicture } from '../layout/look';
import { Piece, type Place } from '../layout/Piece';
import { backed, box, countdown, view } from '../layout/pieces';
import { CurrencyPanel } from './CurrencyPanel';
import { RedPoint } from './RedPoint';

/** A red point at the upper right of the button that contains it. */
export function redPoint(redId = '', place: Place = {}): Piece<RedPoint> {
  return view(() => RedPoint, { wtop: -8, wright: -8, ...place }, { redId });
}

/** In a column: free space for the line of news, between a scene's head and the text below it. */
export const newsSpace = () => box({ h: 24 });

/** A plate with the time that is left of a season. */
export const seasonPlate = (place: Place = {}) =>
  backed(
    box(
      { w: 336, h: 44, ...place },
      { timeTF: countdown('赛季倒计时：$1', { x: 0, y: 0, color: Look.paper, endedText: '赛季已经结束' }) },
    ),
    LookPicture.plate,
  );

export interface CurrencyPanelOptions extends Place {
  justify?: 'start' | 'center' | 'end';
}

/** The player's currencies, side by side. Code calls `Show`. */
export function currencyPanel(options: CurrencyPanelOptions = {}): Piece<CurrencyPanel> {
  return new Piece(() => {
    const node = new Node().size(560, 48);
    const { justify = 'center' } = options;
    Object.assign(node.addComponent(Layout), { type: 'horizontal', spacingX: 16, justify } satisfies Partial<Layout>);
    return node.addComponent(CurrencyPanel);
  }, options);
}
