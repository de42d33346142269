import { Look, TypeSize } from '#ui/layout/look';
import { label, repeat, scroll, view } from '#ui/layout/pieces';
import { MartialArtsEquipRefineAttrItem } from '../view/MartialArtsEquipRefineAttrItem';
import { PieceShowcase } from '../view/PieceShowcase';

export const MAIN_BUTTON = { main: true, w: 280, h: 88 };

/** The first element of a tab: it lies on the stage. */
export const showcase = () => view(() => PieceShowcase, { over: true, scale: 1.2 });

export const heading = (text: string) =>
  label(text, { w: 496, size: TypeSize.large, color: Look.cinnabar, align: 'left' });

/** Attributes now and next; they take the room that their column has left. */
export const attrPanel = () =>
  scroll({ live: true }, { attrBox: repeat(() => MartialArtsEquipRefineAttrItem, { w: 496, gap: 0 }) });
