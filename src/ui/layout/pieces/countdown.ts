import { CountdownLabel } from '../../widgets/CountdownLabel';
import { Piece } from '../Piece';
import { makeLabel, type TextOptions } from './texts';

export interface CountdownOptions extends TextOptions, Partial<Pick<CountdownLabel, 'format' | 'endedText'>> {}

/** A label with the time left in place of "$1". Code calls `set(endTime, onEnd)`. */
export function countdown(template = '$1', options: CountdownOptions = {}): Piece<CountdownLabel> {
  return new Piece(() => {
    // Measured with a sample time, so that the layout leaves enough room.
    const label = makeLabel(template.replace('$1', '00:00:00'), options, CountdownLabel);
    label.setTemplate(template);
    label.format = options.format ?? label.format;
    label.endedText = options.endedText ?? '';
    label.visible = false;
    return label;
  }, options);
}
