import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { box, image, title } from '#ui/layout/pieces';

/** The middle of a cell. */
export const MIDDLE = { x: 0, y: 0 } as const;
export const HINT = { size: TypeSize.small, color: Look.fadedInk } as const;

export const selectFrame = (size: number) =>
  image(LookPicture.selected, { ...MIDDLE, w: size, h: size, stretch: true, visible: false });

/** The title of a group. */
export const heading = (text: string) => title(text, { size: TypeSize.large, color: Look.ink });

export const lockMask = () => box({ ...MIDDLE, w: 84, h: 84 }, { lockImg: image('lock', { ...MIDDLE, w: 44, h: 44 }) });
