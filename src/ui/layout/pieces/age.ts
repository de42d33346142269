import { AgeLabel } from '../../widgets/AgeLabel';
import { Piece } from '../Piece';
import { makeLabel, type TextOptions } from './texts';

/** A label such as "3小时前" that is kept up to date. Code calls `set(time)`. */
export function age(options: TextOptions = {}): Piece<AgeLabel> {
  return new Piece(() => makeLabel('', options, AgeLabel), options);
}
