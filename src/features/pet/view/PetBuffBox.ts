import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { QualityUtil } from '#model/quality/QualityUtil';
import { QualityConfigLO } from '#tables/item/QualityConfigLO';
import { MartialArtsZhaoShiQualityConfigLO } from '#tables/martialArts/MartialArtsZhaoShiQualityConfigLO';
import { PetBuffLevelConfigLO } from '#tables/pet/PetBuffLevelConfigLO';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { PetBuffBoxH } from './PetBuffBox.h';
import type { PetBuffLevel } from './PetBuffTips';
import { PetBuffTips } from './PetBuffTips';
import { PetMartialArtsDetailTips } from './PetMartialArtsDetailTips';

export interface PetBuff {
  readonly buffId: number;
  readonly level: number;
  readonly quality: number;
}

type Look = 'addBox' | 'lockBox' | 'infoBox' | 'xinfaBox';

/** One passive of a companion: an attribute, a martial art, a free place or a locked one. A tap explains it. */
@component('PetBuffBox')
export class PetBuffBox extends PetBuffBoxH {
  private row: PetBuffLevel | undefined;

  override onShow(): void {
    this.addClick(this, this.openTips);
  }

  setData(buff: PetBuff | null | undefined): void {
    this.row = buff ? rowOf(buff) : undefined;
    const { row } = this;
    if (!row) this.showPlain('addBox');
    else if (row.fixedValues?.length) this.showAttribute(row);
    else this.showMartialArt(row);
  }

  setLock(isLocked = true): void {
    this.showPlain(isLocked ? 'lockBox' : 'addBox');
  }

  setEmpty(isEmpty = true): void {
    if (isEmpty) this.setData(null);
  }

  private showAttribute({ name, level, quality }: PetBuffLevel): void {
    const colors = QualityConfigLO.get(quality);
    this.nameTF.text = name;
    this.nameTF.fontColor = colors?.buffColor ?? this.nameTF.fontColor;
    this.nameTF.stroke = 2;
    this.nameTF.strokeColor = colors?.buffStrokeColor ?? this.nameTF.strokeColor;
    this.lvTF.text = String(level);
    this.qualityTagImg.skin = QualityUtil.getBuffTagQualityUrl(quality);
    this.qualityImg.skin = QualityUtil.getBuffQualityUrl(quality);
    this.showLook('infoBox');
  }

  private showMartialArt({ icon, level, quality }: PetBuffLevel): void {
    this.xinfaLvTF.text = `${level}级`;
    this.qualityKImg.skin = MartialArtsZhaoShiQualityConfigLO.get(quality)?.kIcon ?? '';
    this.xinfaQualityBgImg.skin = QualityUtil.getQualityUrl(quality);
    this.xinfaImg.skin = icon;
    this.qualityImg.skin = '';
    this.showLook('xinfaBox');
  }

  private showPlain(look: Look): void {
    this.qualityImg.skin = 'img_jnpz01';
    this.showLook(look);
  }

  private showLook(look: Look): void {
    for (const each of ['addBox', 'lockBox', 'infoBox', 'xinfaBox'] as const) this[each].visible = each === look;
  }

  private openTips(): void {
    if (!this.row) return;
    const type = this.row.fixedValues?.length ? PetBuffTips : PetMartialArtsDetailTips;
    void TipsMgr.show(this, type, this.row);
  }
}

function rowOf({ buffId, level, quality }: PetBuff): PetBuffLevel | undefined {
  const row = PetBuffLevelConfigLO.getMultiOne(['buffId', 'level', 'quality'], [buffId, level, quality]);
  if (!row) App.log.warn(`找不到buff表 buffId:${buffId} level:${level} quality:${quality}`);
  return row;
}
