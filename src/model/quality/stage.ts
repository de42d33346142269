import type { Pieces, Place } from '#ui/layout/Piece';
import { image, stack } from '#ui/layout/pieces';

/** Dusk in the colour of a quality, lit in the middle. It stretches. */
export const stagePicture = (quality: number): string => `art_spot_${quality}`;

/** What a thing to be raised stands on. Give `stageImg` the `stagePicture` of its quality. */
export const qualityStage = <Things extends Pieces>(place: Place, things: Things) =>
  stack(place, { stageImg: image(stagePicture(0), { fill: true, stretch: true }), ...things });
