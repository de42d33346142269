import { Look } from '#ui/layout/look';
import type { NodesOf } from '#ui/layout/Piece';
import { box, label, row, title, view } from '#ui/layout/pieces';
import type { MartialArtsCard } from '../../model/MartialArtsCard';
import { cardFace } from './cardFace';
import { MartialArtsCreatStarComponent, starRowBox } from './MartialArtsCreatStarComponent';
import { MartialArtsPosTypeItem } from './MartialArtsPosTypeItem';

export const SHEET_SIZE = { w: 544, h: 352 };

const CARD_WIDTH = 248;
const LEFT = 12;
const VALUES = 84;

const caption = (text: string, y: number) => label(text, { x: LEFT, y, color: Look.fadedInk, align: 'left' });
const value = (y: number) => label('', { x: VALUES, y, align: 'left' });

/** A large card, and beside it what a player compares cards by. */
export function cardSheet() {
  return {
    cardBox: box(
      { x: (CARD_WIDTH - SHEET_SIZE.w) / 2, y: 0, w: CARD_WIDTH, h: SHEET_SIZE.h },
      { ...cardFace(CARD_WIDTH), starBox: starRowBox({ x: 0, y: -80 }) },
    ),
    fightTitleTF: caption('战力', 136),
    fightTF: title('', { x: VALUES, y: 138, size: 48, color: Look.cinnabar, align: 'left' }),
    levelTitleTF: caption('等级', 76),
    levelTF: value(76),
    typeTitleTF: caption('门类', 36),
    typeTF: value(36),
    cdTitleTF: caption('冷却', -4),
    cdTF: value(-4),
    costMpTitleTF: caption('内力', -44),
    costMpTF: value(-44),
    tagBox: row(
      { x: LEFT + 92, y: -96, gap: 8 },
      { jobTF: view(() => MartialArtsPosTypeItem), tagTF: view(() => MartialArtsPosTypeItem) },
    ),
  };
}

/** All but the card's face and its fight power. */
export function drawSheet(sheet: NodesOf<ReturnType<typeof cardSheet>>, card: MartialArtsCard): void {
  MartialArtsCreatStarComponent.creatStar(sheet.starBox, card.star, 1.4);
  sheet.levelTF.text = `${card.level}`;
  sheet.typeTF.text = card.battleTypeLo?.name ?? '';
  sheet.cdTF.text = card.starLo?.cdText ?? '0秒';
  sheet.costMpTF.text = card.starLo?.costMpText ?? '0';
  sheet.jobTF.setData(card.baseLo.job);
  sheet.tagTF.setData(card.baseLo.tag);
}
