import { getStyleSpineName } from '#features/gemstone/style/getStyleSpineName';
import type { NodesOf } from '#ui/layout/Piece';
import { image, spine } from '#ui/layout/pieces';
import { loopClip } from '#ui/spine/loopClip';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import type { MartialArtsConfig } from '../../model/rows/MartialArtsConfig';
import type { CampLevelRow, QualityRow, StyleTypeRow } from '../../model/rows/rowTypes';
import { alternatingSpine } from './AlternatingSpine';

/** The size in which cards are painted. */
const PAINTED = { w: 240, h: 336 };

/** Four of these stand in a row of a scene. */
export const CELL_SIZE = { w: 152, h: 213 };
/** Five of these stand in a row. */
export const SMALL_CARD_SIZE = { w: 120, h: 168 };

/** The layers of a card of this width, from the bottom up, around the middle of their box. */
export function cardFace(width: number) {
  const scale = width / PAINTED.w;
  const whole = { x: 0, y: 0, w: width, h: PAINTED.h * scale };
  const skeleton = { x: 0, y: 0, scale, visible: false };
  const badge = 28 + 20 * scale;
  return {
    downSpine: spine('', skeleton),
    kShadowImg: image('', whole),
    iconImg: image('', whole),
    iconSpine: alternatingSpine(skeleton),
    kImg: image('', whole),
    nameImg: image('', { x: 0, y: -127 * scale, scale: scale * 1.1 }),
    nameSpine: spine('', { ...skeleton, y: -127 * scale }),
    typeImg: image('', { x: (badge - width) / 2, y: (whole.h - badge) / 2, w: badge, h: badge }),
    upSpine: spine('', skeleton),
  };
}

export type CardFace = NodesOf<ReturnType<typeof cardFace>>;

/** The pictures and skeletons that a card shows. */
export interface CardLook {
  kind: MartialArtsConfig;
  quality: QualityRow | undefined;
  art: string;
  name: string;
  artSpine?: string;
  nameSpine?: string;
  style?: StyleTypeRow | undefined;
}

/** The look of a kind as it is drawn, or as a camp's level changes it. */
export function lookOfKind(kind: MartialArtsConfig, quality: QualityRow | undefined, camp?: CampLevelRow): CardLook {
  return {
    kind,
    quality,
    art: kind.hkapaiIcon(camp),
    name: kind.hNameIcon(camp),
    artSpine: kind.hkapaiSpine(camp),
    nameSpine: kind.nameLiuGuangSpine(camp),
  };
}

/** The look of a card with its skin, or with one that it tries on. */
export function lookOfCard(card: MartialArtsVoData, skinId?: number, checkCondition = true): CardLook {
  return {
    kind: card.baseLo,
    quality: card.qualityLo,
    art: card.kapaiIcon(skinId),
    name: card.kapaiNameIcon(skinId, checkCondition),
    artSpine: card.kapaiSpine(skinId),
    nameSpine: card.nameLiuGuangSpine(skinId, checkCondition),
    style: card.styleLo(),
  };
}

export function drawFace(face: CardFace, look: CardLook): void {
  face.kImg.skin = look.quality?.icon_top ?? '';
  face.kShadowImg.skin = look.quality?.icon_bottom ?? '';
  face.typeImg.skin = look.kind.typeLo?.minIcon ?? '';
  drawArt(face, look);
  const styles = look.style && getStyleSpineName(1);
  loopClip(face.downSpine, styles, look.style?.downName);
  loopClip(face.upSpine, styles, look.style?.upName);
}

export function drawArt(face: CardFace, { art, artSpine = '', name, nameSpine }: CardLook): void {
  face.iconSpine.alternate(artSpine, (isAlive) => {
    face.iconImg.skin = isAlive ? '' : art;
  });
  face.nameImg.skin = name;
  loopClip(face.nameSpine, nameSpine, 'loop');
}

/** The seal on a cell whose card is deployed. */
export const wornMark = () => image('seal_上阵', { x: -56, y: 40, w: 46, h: 46, visible: false });
