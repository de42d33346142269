import type { BattleMAInfoVo } from '#battle/sim/data/BattleInitInfo';
import { component } from '#engine/scene/ClassRegistry';
import { starQualityOf } from '#model/quality/starQualityOf';
import { GemstoneStyleTypeConfigLO } from '#tables/gemstone/GemstoneStyleTypeConfigLO';
import { MartialArtsStarQualityConfigLO } from '#tables/martialArts/MartialArtsStarQualityConfigLO';
import type { NXImage } from '#ui/widgets/NXImage';
import { MartialArtsHandBookMgr } from '../../handbook/MartialArtsHandBookMgr';
import type { MartialArtsCard } from '../../model/MartialArtsCard';
import { type MartialArtsVoData, styleTypeOf } from '../../model/MartialArtsVoData';
import { campLevelLo, MartialArtsConfig } from '../../model/rows/MartialArtsConfig';
import type { CampInfo } from '../../records';
import { type CardLook, drawArt, drawFace, lookOfCard, lookOfKind } from './cardFace';
import { drawLevel } from './drawLevel';
import { MartialArtsBaseCellH } from './MartialArtsBaseCell.h';
import { MartialArtsCreatStarComponent } from './MartialArtsCreatStarComponent';

declare module '#model/openView' {
  interface Views {
    MartialArtsBaseCell: typeof MartialArtsBaseCell;
  }
}

/** A card in another player's profile. */
export interface PlayerCardInfo {
  baseId: number;
  star: number;
  level: number;
  gemstoneStyleSimpleInfo?: { active: boolean; styleBaseId: number; curLevel?: number };
  campInfo?: CampInfo;
}

interface Numbers {
  star: number;
  level?: number;
  isTogetherLevel?: boolean;
  tierLv?: number;
}

const OVERVIEW_STAR_SCALE = 0.85;

/** The card of a martial art, as lists show it. Each source has a way of its own to fill it. */
@component('MartialArtsBaseCell')
export class MartialArtsBaseCell extends MartialArtsBaseCellH {
  /** An owned card; with a skin's id it tries that skin on. */
  setData(card: MartialArtsVoData | undefined, skinId?: number, checkCondition = true): void {
    if (!card || card.isRecover()) return;
    const { star, effectiveLevel: level, canTogetherLevel: isTogetherLevel, tierLv } = card;
    this.draw(lookOfCard(card, skinId, checkCondition), { star, level, isTogetherLevel, tierLv });
  }

  setOverData(card: MartialArtsVoData | undefined): void {
    this.setData(card);
    this.starBox.scaleXY(OVERVIEW_STAR_SCALE, OVERVIEW_STAR_SCALE);
  }

  /** A kind, with the stars of its entry in the handbook unless others are given. */
  setBaseData(kind: MartialArtsConfig | undefined, star?: number): void {
    if (!kind) return;
    const quality = star ? starQualityOf(kind.id, star) : kind.defaultQualityLo;
    this.draw(lookOfKind(kind, quality), { star: star ?? MartialArtsHandBookMgr.ins.handbookStar(kind.id) });
  }

  /** Hidden without a record. */
  setBattleData(info: Omit<BattleMAInfoVo, 'slotId'> | null | undefined): void {
    const kind = info && MartialArtsConfig.get(info.baseId);
    this.visible = !!kind;
    if (!kind) return;
    const { star = 0, level = 1, campId, campLevel, gemstoneStyleBaseId = 0 } = info;
    const look = lookOfKind(kind, starQualityOf(kind.id, star), campLevelLo(campId, campLevel));
    this.draw({ ...look, style: GemstoneStyleTypeConfigLO.get(gemstoneStyleBaseId) }, { star, level });
  }

  setPlayerInfoData(info: PlayerCardInfo | undefined): void {
    const kind = info && MartialArtsConfig.get(info.baseId);
    if (!kind) return;
    const { star, level, campInfo, gemstoneStyleSimpleInfo: style } = info;
    const look = lookOfKind(
      kind,
      MartialArtsStarQualityConfigLO.get(star),
      campLevelLo(campInfo?.baseId, campInfo?.level),
    );
    this.draw(
      { ...look, style: style?.active ? styleTypeOf(style.styleBaseId, style.curLevel) : undefined },
      { star, level },
    );
  }

  /** A card that is lent for a trial. */
  setDharmaData(card: Pick<MartialArtsCard, 'baseLo' | 'qualityLo' | 'star' | 'level'> | undefined): void {
    if (card) this.draw(lookOfKind(card.baseLo, card.qualityLo), { star: card.star, level: card.level });
  }

  /** Replaces only the art and the name by those of a camp's level. */
  setCampIconData(kind: MartialArtsConfig, campId?: number, campLevel?: number): void {
    drawArt(this, lookOfKind(kind, undefined, campLevelLo(campId, campLevel)));
  }

  getSkillNameImg(): NXImage {
    return this.nameImg;
  }

  private draw(look: CardLook, { star, level, isTogetherLevel, tierLv }: Numbers): void {
    drawFace(this, look);
    drawLevel(this.levelTF, level, isTogetherLevel);
    this.cultivateImg.visible = !!tierLv;
    this.cultivateTF.text = tierLv ? `${tierLv}重` : '';
    MartialArtsCreatStarComponent.creatStar(this.starBox, star);
  }
}
