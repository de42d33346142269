import { Look } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

export const BRIGHT_GOLD = '#ffe08a';

/** Darkens the whole screen and blocks taps. */
export const shade = () => image('main_mask', { sidedAlign: -256, w: 720 });

/** The last line of a result, which tells how it closes. */
export const footnote = () => label('', { x: 0, y: -520, color: Look.deepPaper, stroke: Look.ink });
