import { INIT_STAR } from '#model/quality/starQualityOf';
import { MartialArtsStarQualityConfigLO } from '#tables/martialArts/MartialArtsStarQualityConfigLO';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { LookPicture, TypeSize } from '#ui/layout/look';
import type { NodesOf } from '#ui/layout/Piece';
import { image, label } from '#ui/layout/pieces';
import { isAssistType } from '../../../model/MartialArtsType';
import type { MartialArtsVoData } from '../../../model/MartialArtsVoData';
import { MartialArtsConfig } from '../../../model/rows/MartialArtsConfig';
import type { QualityRow } from '../../../model/rows/rowTypes';
import { MartialArtsCreatStarComponent, starRowBox } from '../../../view/cell/MartialArtsCreatStarComponent';
import type { CardCost } from '../cardCosts';
import { ReplacementItems } from '../ReplacementItems';

export const TILE = 104;
const STAR_SCALE = 0.65;
const EMPTY_FRAME = 'img_common_pzk00';

export interface MaterialLook {
  frame: string;
  icon: string;
  name: string;
  star: number;
  typeIcon?: string | undefined;
}

/** A square with its middle at `y`, and a name at `nameY`. */
export function materialFace(y: number, nameY: number) {
  return {
    qualityKImg: image('', { x: 0, y, w: TILE, h: TILE }),
    iconImg: image('', { x: 0, y, w: TILE - 12, h: TILE - 12 }),
    typeImg: image('', { x: -36, y: y + 36, w: 32, h: 32 }),
    starGroundImg: image(LookPicture.plate, { x: 0, y: y - 38, w: TILE - 8, h: 22, stretch: true }),
    starBox: starRowBox({ x: 0, y: y - 38 }),
    nameTF: label('', { x: 0, y: nameY, w: TILE + 8, size: TypeSize.small }),
  };
}

export function drawMaterial(face: NodesOf<ReturnType<typeof materialFace>>, look: MaterialLook): void {
  face.qualityKImg.skin = look.frame;
  face.iconImg.skin = look.icon;
  face.typeImg.skin = look.typeIcon ?? '';
  face.starGroundImg.visible = look.star > 0;
  face.nameTF.text = look.name;
  MartialArtsCreatStarComponent.creatStar(face.starBox, look.star, STAR_SCALE);
}

const frameOf = (quality: QualityRow | undefined) =>
  quality && quality.quality !== -1 ? quality.icon_item : EMPTY_FRAME;

/** The kind and the type that a cost asks for. */
export function getName({ baseId, type }: CardCost): string {
  const typeName = isAssistType(type) ? '辅助' : MartialArtsTypeConfigLO.get(type)?.name;
  return (MartialArtsConfig.get(baseId)?.name ?? '') + (typeName ?? '') || '任意功法';
}

/** A cost that names no kind takes its colour from the kind that is raised. */
export function lookOfCost(cost: CardCost, ownerBaseId: number | undefined): MaterialLook {
  const named = MartialArtsConfig.get(cost.baseId);
  const first = (named ?? MartialArtsConfig.get(ownerBaseId ?? 0))?.defaultQualityLo;
  const followsStar = cost.star && (!first || first.id >= INIT_STAR);
  const quality = followsStar ? MartialArtsStarQualityConfigLO.get(cost.star) : first;
  return {
    frame: frameOf(quality),
    icon: named?.squareIcon ?? quality?.icon ?? '',
    name: getName(cost),
    star: cost.star,
    typeIcon: (named?.typeLo ?? MartialArtsTypeConfigLO.get(cost.type))?.minIcon,
  };
}

export function lookOfOwned(card: MartialArtsVoData): MaterialLook {
  const { baseLo, qualityLo, star, typeUrl } = card;
  return { frame: frameOf(qualityLo), icon: card.squareKapaiIcon(), name: baseLo.name, star, typeIcon: typeUrl };
}

export function lookOfItem(itemId: number): MaterialLook {
  const item = ReplacementItems.ins.itemParser(itemId);
  return {
    frame: item?.getQualityKIcon() ?? EMPTY_FRAME,
    icon: item?.getShowImg(100, 100) ?? '',
    name: item?.getName() ?? '',
    star: ReplacementItems.ins.starOf(itemId),
  };
}
