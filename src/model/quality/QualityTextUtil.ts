import { QualityUtil } from './QualityUtil';

/** Rich texts in the colours of a quality. Names of rewards have its stroke colour, too. */
export class QualityTextUtil {
  static getQuailtyColor(quality: number): string {
    return QualityUtil.getQuailtyStrokeColor(quality);
  }

  static getQuailtyStrokeColor(quality: number): string {
    return QualityUtil.getQuailtyStrokeColor(quality);
  }

  static appendColor(text: string, color: string): string {
    return `<color=${color}>${text}</color>`;
  }

  static appendOutline(text: string, color: string, width = 2): string {
    return `<outline color=${color} width=${width}>${text}</outline>`;
  }
}
