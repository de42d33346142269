import { Look, ON_PICTURE } from '#ui/layout/look';
import type { NodesOf } from '#ui/layout/Piece';
import { box, image, label, row, title, view } from '#ui/layout/pieces';
import type { MartialArtsCard } from '../../model/MartialArtsCard';
import { cardFace } from './cardFace';
import { MartialArtsCreatStarComponent, starRowBox } from './MartialArtsCreatStarComponent';
import { MartialArtsPosTypeItem } from './MartialArtsPosTypeItem';

export const SHEET_SIZE = { w: 640, h: 352 };
/** The colour of what stands out on the stage. */
export const STAGE_GOLD = '#ffdf8e';

const CARD = { x: -136, y: 0, w: 228 };
/** The largest scale of the card that leaves room for its values, and for the buttons at the edges. */
const LARGEST = 1.3;
const LEFT = 12;
const VALUES = 84;

/** What a line beside the card is about, and its value. */
export const sheetCaption = (text: string, y: number) =>
  label(text, { x: LEFT, y, color: Look.deepPaper, align: 'left' });
export const sheetValue = (y: number) => label('', { x: VALUES, y, ...ON_PICTURE, align: 'left' });

/** A large card on a stage of its quality's colour, and beside it what a player compares cards by. */
export function cardSheet(width = SHEET_SIZE.w) {
  return {
    stageImg: image('', { x: 0, y: 0, w: width, h: SHEET_SIZE.h, stretch: true }),
    cardBox: box({ ...CARD, h: SHEET_SIZE.h }, { ...cardFace(CARD.w), starBox: starRowBox({ x: 0, y: -72 }) }),
    valuesBox: box({ x: 0, y: 0 }, values()),
  };
}

const values = () => ({
  fightTitleTF: sheetCaption('战力', 126),
  fightTF: title('', { x: VALUES, y: 128, size: 52, color: STAGE_GOLD, stroke: Look.ink, align: 'left' }),
  levelTitleTF: sheetCaption('等级', 72),
  levelTF: sheetValue(72),
  typeTitleTF: sheetCaption('门类', 36),
  typeTF: sheetValue(36),
  cdTitleTF: sheetCaption('冷却', 0),
  cdTF: sheetValue(0),
  costMpTitleTF: sheetCaption('内力', -36),
  costMpTF: sheetValue(-36),
  tagBox: row(
    { x: LEFT + 92, y: -84, gap: 8 },
    { jobTF: view(() => MartialArtsPosTypeItem), tagTF: view(() => MartialArtsPosTypeItem) },
  ),
});

/** On a higher stage the card is larger, and its values make room for it. */
export function stretchSheet(sheet: NodesOf<ReturnType<typeof cardSheet>>, height: number): void {
  const growth = Math.min(LARGEST, height / SHEET_SIZE.h) - 1;
  sheet.stageImg.h = height;
  sheet.cardBox.scaleXY(1 + growth, 1 + growth).x = CARD.x + 80 * growth;
  sheet.valuesBox.x = 160 * growth;
}

/** The buttons at the edges of the stage that lead to the card before, and to the next. */
export function stepButtons(x = 284) {
  const place = { y: 0, w: 72, h: 120 };
  return {
    preBtn: box({ ...place, x: -x }, { preImg: image('art_step', { x: 0, y: 0, angle: 180 }) }),
    nextBtn: box({ ...place, x }, { nextImg: image('art_step', { x: 0, y: 0 }) }),
  };
}

/** Fills in all but the card's face and its fight power. */
export function drawSheet(sheet: NodesOf<ReturnType<typeof cardSheet>>, card: MartialArtsCard): void {
  sheet.stageImg.skin = `art_stage_${card.qualityLo?.quality ?? 0}`;
  MartialArtsCreatStarComponent.creatStar(sheet.starBox, card.star, 1.4);
  sheet.levelTF.text = `${card.level}`;
  sheet.typeTF.text = card.battleTypeLo?.name ?? '';
  sheet.cdTF.text = card.starLo?.cdText ?? '0秒';
  sheet.costMpTF.text = card.starLo?.costMpText ?? '0';
  sheet.jobTF.setData(card.baseLo.job);
  sheet.tagTF.setData(card.baseLo.tag);
}
