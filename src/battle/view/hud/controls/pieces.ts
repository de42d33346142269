import { Look } from '#ui/layout/look';
import type { Place } from '#ui/layout/Piece';
import { label } from '#ui/layout/pieces';

const ROUND_SIZE = 72;

/** A round button with an ink background. */
export const disc = (place: Place) => ({ skin: 'battle_disc', w: ROUND_SIZE, h: ROUND_SIZE, ...place });

export const caption = (text: string) => label(text, { x: 0, y: 0, size: 24, color: Look.paper });
