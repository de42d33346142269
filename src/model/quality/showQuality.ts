import type { Label } from '#engine/text/Label';
import { QualityConfigLO } from '#tables/item/QualityConfigLO';

/** Writes "[极品]" in the colours of the quality. */
export function showQuality(label: Label, quality: number): void {
  const row = QualityConfigLO.get(quality);
  label.text = row ? `[${row.name}]` : '';
  if (!row) return;
  label.fontColor = row.color;
  label.stroke = 2;
  label.strokeColor = row.storkeColor;
}
