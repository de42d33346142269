import { Look, TypeSize } from '#ui/layout/look';
import { image, label, repeat, scroll } from '#ui/layout/pieces';
import { MartialArtsEquipRefineAttrItem } from '../view/MartialArtsEquipRefineAttrItem';

export const MAIN_BUTTON = { main: true, w: 280, h: 88 };

export const divider = () => image('divider', { w: 592, h: 16, stretch: true });

export const heading = (text: string) =>
  label(text, { w: 496, size: TypeSize.large, color: Look.cinnabar, align: 'left' });

/** Attributes now and next; it takes the room that its column has left. */
export const attrPanel = () =>
  scroll({ live: true }, { attrBox: repeat(() => MartialArtsEquipRefineAttrItem, { w: 496, gap: 0 }) });
