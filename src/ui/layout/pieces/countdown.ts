import { CountdownLabel } from '../../widgets/CountdownLabel';
import { Piece } from '../Piece';
import { makeLabel, type TextOptions } from './texts';

export interface CountdownOptions extends TextOptions, Partial<Pick<CountdownLabel, 'format' | 'endedText'>> {}

/** A label for the time left, which takes the place of "$1". Code calls `set(endTime, onEnd)`. */
export function countdown(template = '$1', options: CountdownOptions = {}): Piece<CountdownLabel> {
  return new Piece(() => {
    // With a time in it, the layout leaves it the room that it will need.
    const label = makeLabel(template.replace('$1', '00:00:00'), options, CountdownLabel);
    label.setTemplate(template);
    label.format = options.format ?? label.format;
    label.endedText = options.endedText ?? '';
    label.visible = false;
    return label;
  }, options);
}
