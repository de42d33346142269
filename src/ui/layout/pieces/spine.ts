import { Node } from '#engine/scene/Node';
import { LaunchHooks } from '#framework/launch/LaunchHooks';
import { SpineComponent } from '../../spine/SpineComponent';
import { Piece, type Place } from '../Piece';

export interface SpineOptions extends Place {
  /** The animation that plays first. */
  play?: string;
  loop?: boolean;
}

/**
 * A skeleton by its name. Its origin, such as the feet of a figure, is the element's centre. While the loading scene
 * covers the view, the skeleton isn't loaded yet, as other files are needed first.
 */
export function spine(name = '', options: SpineOptions = {}): Piece<SpineComponent> {
  return new Piece(() => {
    const skeleton = new Node().addComponent(SpineComponent);
    skeleton.initComp();
    if (options.play) skeleton.playAni(options.play, options.loop);
    const load = () => {
      // Meanwhile the view may have loaded another skeleton, or have been destroyed.
      if (name && skeleton.isValid && !skeleton.spineUrl) void skeleton.initByUrl(name);
    };
    const uncovered = LaunchHooks.untilUncovered?.();
    if (uncovered) void uncovered.then(load);
    else load();
    return skeleton;
  }, options);
}
