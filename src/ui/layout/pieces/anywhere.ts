import { COVER_SIDE } from '../darken';
import { box } from './boxes';

/** Takes the taps of a scene that closes wherever it is tapped. The layers spare a notch, and this covers it too. */
export const anywhere = () => box({ sidedAlign: -COVER_SIDE / 2 });
