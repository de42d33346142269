import type { Pieces, Place } from '#ui/layout/Piece';
import { image, stack } from '#ui/layout/pieces';

/** The picture of a dusky stage in the colour of a quality. It can be stretched. */
export const stagePicture = (quality: number): string => `art_spot_${quality}`;

/** The stage on which the thing to be raised stands. Set `stageImg` to the `stagePicture` of its quality. */
export const qualityStage = <Things extends Pieces>(place: Place, things: Things) =>
  stack(place, { stageImg: image(stagePicture(0), { fill: true, stretch: true }), ...things });
