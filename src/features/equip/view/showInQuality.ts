import type { Label } from '#engine/text/Label';
import { Look } from '#ui/layout/look';
import type { EquipVoData } from '../EquipVoData';

/** Writes a text in the colours of the piece's quality. */
export function showInQuality(label: Label, text: string, { quailtyColor, strokeColor }: EquipVoData): void {
  label.text = text;
  label.fontColor = quailtyColor || Look.ink;
  label.stroke = strokeColor ? 2 : 0;
  if (strokeColor) label.strokeColor = strokeColor;
}
