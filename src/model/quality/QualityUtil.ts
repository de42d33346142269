import { App } from '#framework/App';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import type { TableRow } from '#tables/core/TableRow';
import { QualityConfigLO } from '#tables/item/QualityConfigLO';

type QualityRow = TableRow<typeof QualityConfigLO>;

/** Frame pictures and colours of each quality. The odd spellings stay, as they are given names. */
export class QualityUtil {
  static getQualityUrl(quality: number): string {
    return rowOf(quality)?.url ?? '';
  }

  static getQuailtyColor(quality: number): string {
    return rowOf(quality)?.color ?? '';
  }

  static getQuailtyStrokeColor(quality: number): string {
    return rowOf(quality)?.storkeColor ?? '';
  }

  static getDetailQualityUrl(quality: number): string {
    return detailRowOf(quality)?.qualityBgImg ?? '';
  }

  static getDetailQualityFrameUrl(quality: number): string {
    return detailRowOf(quality)?.qualityFrameImg ?? '';
  }

  static getBuffQualityUrl(quality: number): string {
    if (quality >= 0 && quality <= 2) return 'img_jnpz01';
    return quality === 3 ? 'img_jnpz02' : 'img_jnpz03';
  }

  static getBuffTagQualityUrl(quality: number): string {
    return quality >= 0 && quality <= 3 ? 'img_common_pzjiaobiao_purple' : 'img_common_pzjiaobiao_orange1';
  }

  static qualityName(quality: number): string {
    return rowOf(quality)?.name ?? '';
  }
}

function rowOf(quality: number): QualityRow | undefined {
  const row = QualityConfigLO.get(quality);
  if (!row && PlatformInfo.isDebug) App.log.warn(`品质${quality}不存在`);
  return row;
}

function detailRowOf(quality: number): QualityRow | undefined {
  const row = QualityConfigLO.get(quality);
  if (!row) App.tips.toast('品质不存在');
  return row;
}
