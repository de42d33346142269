import { AgeLabel } from '../../widgets/AgeLabel';
import { Piece } from '../Piece';
import { makeLabel, type TextOptions } from './texts';

/** A label like "3小时前" that goes on with the time. Code calls `set(time)`. */
export function age(options: TextOptions = {}): Piece<AgeLabel> {
  return new Piece(() => makeLabel('', options, AgeLabel), options);
}
