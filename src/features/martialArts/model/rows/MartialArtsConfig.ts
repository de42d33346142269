import { App } from '#framework/App';
import { clamp } from '#framework/core/numbers';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { rowClass, rowOf } from '#tables/core/RowClasses';
import { MartialArtsCampBaseConfigLO } from '#tables/martialArts/MartialArtsCampBaseConfigLO';
import { MartialArtsCampConfigLO } from '#tables/martialArts/MartialArtsCampConfigLO';
import { MartialArtsCampLevelConfigLO } from '#tables/martialArts/MartialArtsCampLevelConfigLO';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsSkinConfigLO } from '#tables/martialArts/MartialArtsSkinConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { MartialArtsStarQualityConfigLO } from '#tables/martialArts/MartialArtsStarQualityConfigLO';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import type { CampLevelRow, QualityRow, TypeRow } from './rowTypes';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    MartialArtsConfigLO: MartialArtsConfig;
  }
}

/** One picture of a kind, which a skin or a camp may replace. */
interface Variant {
  prefix: string;
  campPrefix?: string;
  /** The column of a camp's level that says whether it has this picture. */
  flag: 'isNameSpine' | 'isCampIcon' | 'isSpine';
  plain: string;
  /** A skin has it only once its condition for the name holds. */
  checkCondition?: boolean;
}

type Camp = CampLevelRow | undefined;

/** Chooses from names for blue and less, purple, orange and all above; a short list ends with the last. */
const byQuality = (quality: number, names: readonly string[]): string =>
  names[clamp(quality - 2, 0, names.length - 1)] ?? '';

export function campLevelLo(campId: number | undefined, level: number | undefined): Camp {
  return MartialArtsCampLevelConfigLO.getMultiOne(['baseId', 'level'], [campId ?? 0, level ?? 0]);
}

/** A kind of martial art. */
@rowClass('MartialArtsConfigLO')
export class MartialArtsConfig extends rowOf(MartialArtsConfigLO) {
  static starQuality(star: number): number {
    return MartialArtsStarQualityConfigLO.get(star)?.quality ?? 0;
  }

  get typeLo(): TypeRow | undefined {
    return MartialArtsTypeConfigLO.get(this.type);
  }

  get battleTypeLo(): TypeRow | undefined {
    return MartialArtsTypeConfigLO.get(this.battleType);
  }

  /** Its id is the star with which the kind begins. */
  get defaultQualityLo(): QualityRow | undefined {
    const first = MartialArtsStarConfigLO.getMultiOne(['baseId'], [this.id]);
    if (!first) App.log.warn(`${this.id}找不到MartialArtsStarConfigLO表`);
    return first && MartialArtsStarQualityConfigLO.get(first.star);
  }

  get defaultQuality(): number {
    return this.defaultQualityLo?.quality ?? 0;
  }

  nameLiuGuangSpine(camp?: Camp, skinId?: number, checkCondition = true): string {
    return this.pictureOf({ prefix: 'heng_liuguang_', flag: 'isNameSpine', plain: '', checkCondition }, camp, skinId);
  }

  vNameLiuGuangSpine(camp?: Camp, skinId?: number, checkCondition = true): string {
    return this.pictureOf({ prefix: 'shu_liuguang_', flag: 'isNameSpine', plain: '', checkCondition }, camp, skinId);
  }

  hNameIcon(camp?: Camp, skinId?: number, checkCondition = true): string {
    const plain = this.kapaiHNameIcon;
    return this.pictureOf({ prefix: 'img_wx_kptxt_', flag: 'isNameSpine', plain, checkCondition }, camp, skinId);
  }

  hkapaiIcon(camp?: Camp, skinId?: number): string {
    return this.pictureOf({ prefix: 'img_wx_kp_', flag: 'isCampIcon', plain: this.kapaiIcon }, camp, skinId);
  }

  hkapaiSpine(camp?: Camp, skinId?: number): string {
    return this.pictureOf({ prefix: 'dkp_', flag: 'isSpine', plain: '' }, camp, skinId);
  }

  vMinKapaiIcon(camp?: Camp, skinId?: number): string {
    const plain = this.minKapaiIcon;
    return this.pictureOf({ prefix: 'img_wx_kp_', campPrefix: 'img_wx_xkp_', flag: 'isCampIcon', plain }, camp, skinId);
  }

  squareKapaiIcon(camp?: Camp, skinId?: number): string {
    return this.pictureOf({ prefix: 'img_wx_dj_', flag: 'isCampIcon', plain: this.squareIcon }, camp, skinId);
  }

  /** What is shouted when the art begins in a battle. */
  shoutURL(campId?: number, campLevel?: number, skinId?: number, checkCondition = true): string {
    const variant: Variant = { prefix: 'img_zd_', flag: 'isNameSpine', plain: `img_zd_${this.id}`, checkCondition };
    return this.pictureOf(variant, campLevelLo(campId, campLevel), skinId);
  }

  leftQuality(quality: number): string {
    return byQuality(quality, ['img_wx_pz02', 'img_wx_pz01', 'img_wx_pz03']);
  }

  jueXueIcon(): string {
    return 'img_wx_pz04';
  }

  typeBgUrl(quality: number): string {
    return byQuality(quality, ['img_wx_btdi02', 'img_wx_btdi01', 'img_wx_btdi03', 'img_wx_btdi04']);
  }

  firstQualityUrl(quality: number): string {
    return `img_hdsc_wuxiepz_dk_${byQuality(quality, ['lan', 'zi', 'chen', 'hong'])}`;
  }

  /** A skin comes before the camp, unless it is the look that the kind has anyway. */
  private pictureOf({ prefix, campPrefix, flag, plain, checkCondition }: Variant, camp: Camp, skinId?: number): string {
    const skin = skinId ? MartialArtsSkinConfigLO.get(skinId) : undefined;
    const isNamed = !checkCondition || ConditionMgr.checkCondition(skin?.nameConID);
    if (skin && isNamed && !(skin.isInit && camp?.[flag])) {
      return LoaderConfig.hasAsset(prefix + skin.nameSpine) ? prefix + skin.nameSpine : plain;
    }
    const stem = MartialArtsCampBaseConfigLO.get(this.id)?.nameSpine;
    if (!camp?.[flag] || stem === undefined) return plain;
    return `${campPrefix ?? prefix}${stem}_${MartialArtsCampConfigLO.get(camp.baseId)?.nameSpine ?? ''}`;
  }
}
