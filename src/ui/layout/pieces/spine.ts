import { Node } from '#engine/scene/Node';
import { SpineComponent } from '../../spine/SpineComponent';
import { Piece, type Place } from '../Piece';

export interface SpineOptions extends Place {
  /** The animation to begin with. */
  play?: string;
  loop?: boolean;
}

/** A skeleton by its name. Its origin, the feet of a figure, is the element's centre. */
export function spine(name = '', options: SpineOptions = {}): Piece<SpineComponent> {
  return new Piece(() => {
    const skeleton = new Node().addComponent(SpineComponent);
    skeleton.initComp();
    if (options.play) skeleton.playAni(options.play, options.loop);
    if (name) void skeleton.initByUrl(name);
    return skeleton;
  }, options);
}
