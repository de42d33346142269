import { Node } from '#engine/scene/Node';
import { LaunchHooks } from '#framework/launch/LaunchHooks';
import { SpineComponent } from '../../spine/SpineComponent';
import { Piece, type Place } from '../Piece';

export interface SpineOptions extends Place {
  /** The animation to begin with. */
  play?: string;
  loop?: boolean;
}

/**
 * A skeleton by its name. Its origin, the feet of a figure, is the element's centre. While the loading scene covers the
 * view, nobody sees it move: it leaves the line and the device to what the scene waits for.
 */
export function spine(name = '', options: SpineOptions = {}): Piece<SpineComponent> {
  return new Piece(() => {
    const skeleton = new Node().addComponent(SpineComponent);
    skeleton.initComp();
    if (options.play) skeleton.playAni(options.play, options.loop);
    const load = () => {
      // The view may have asked for another one meanwhile, or have gone.
      if (name && skeleton.isValid && !skeleton.spineUrl) void skeleton.initByUrl(name);
    };
    const uncovered = LaunchHooks.untilUncovered?.();
    if (uncovered) void uncovered.then(load);
    else load();
    return skeleton;
  }, options);
}
