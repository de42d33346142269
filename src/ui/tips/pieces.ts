import type { Label } from '#engine/text/Label';
import { Look, TypeSize } from '../layout/look';
import type { Piece } from '../layout/Piece';
import { label, richText } from '../layout/pieces';
import type { TextOptions } from '../layout/pieces/texts';
import type { SuperText } from '../text/SuperText';
import { TipsText } from './TipsText';

/** The name of the thing that tips explain. */
export function tipsTitle(text = '', options: TextOptions = {}): Piece<Label> {
  return label(text, { size: TypeSize.large, color: Look.gold, ...options });
}

export function tipsLabel(text = '', options: TextOptions = {}): Piece<Label> {
  return label(text, { color: Look.deepPaper, ...options });
}

export function tipsText(options: TextOptions = {}): Piece<SuperText> {
  return richText('', { color: Look.deepPaper, ...options }, TipsText);
}
