import { COVER_SIDE } from '../darken';
import { box } from './boxes';

/** Takes the taps of a scene that any tap closes. It also covers a notch, which the layers leave out. */
export const anywhere = () => box({ sidedAlign: -COVER_SIDE / 2 });
