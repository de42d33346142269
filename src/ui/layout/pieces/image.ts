import { Node } from '#engine/scene/Node';
import type { NXImage } from '../../widgets/NXImage';
import { Piece, type Place } from '../Piece';
import { addPicture } from './picture';

export interface ImageOptions extends Place {
  /** Keeps the picture's borders if the node is larger than the picture. */
  stretch?: boolean;
}

/** A picture by its name. Without a size or `sidedAlign` it has the picture's own. Code changes it with `skin`. */
export function image(name = '', options: ImageOptions = {}): Piece<NXImage> {
  return new Piece(() => {
    const picture = addPicture(new Node(), '', options.stretch);
    const { w, h, sidedAlign } = options;
    if ((w ?? h ?? sidedAlign) !== undefined) picture.sizeMode = 'custom';
    if (name) picture.skin = name;
    return picture;
  }, options);
}

/** A dot that its view shows and hides itself, by default on the upper right corner. For a red point use `redPoint`. */
export function redDot(place: Place = { wtop: -8, wright: -8 }): Piece<NXImage> {
  return image('red_dot', { w: 28, h: 28, ...place });
}
