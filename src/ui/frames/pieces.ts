import { Layout } from '#engine/layout/Layout';
import { Node } from '#engine/scene/Node';
import { BACKDROP, Look, LookPicture } from '../layout/look';
import { Piece, type Place } from '../layout/Piece';
import { backed, box, countdown, image, view } from '../layout/pieces';
import { GrowingBackdrop } from '../widgets/GrowingBackdrop';
import type { NXImage } from '../widgets/NXImage';
import { CurrencyPanel } from './CurrencyPanel';
import { RedPoint } from './RedPoint';

/** A red point at the upper right of the button that contains it. */
export function redPoint(redId = '', place: Place = {}): Piece<RedPoint> {
  return view(() => RedPoint, { wtop: -8, wright: -8, ...place }, { redId });
}

/** A picture behind a whole scene. It covers every screen, and what stands on it keeps its place. */
export function backdrop(name = ''): Piece<NXImage> {
  const { make, place } = image(name, { x: 0, y: 0, ...BACKDROP });
  return new Piece((field) => {
    const picture = make(field);
    picture.addComponent(GrowingBackdrop);
    return picture;
  }, place);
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
