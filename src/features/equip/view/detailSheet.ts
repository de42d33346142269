import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, image, label, row, title } from '#ui/layout/pieces';

// What the sheets of a piece of gear and of a soul have in common. Two of them stand side by side on the screen.

export const SHEET = { w: 344, gap: 8, pad: [28, 16, 40, 16] } as const;
export const INNER = 304;
/** The scale of a sheet that has the screen to itself. */
export const ALONE_SCALE = 1.25;

export const BETTER_ARROW = 'img_common_jt01';
export const WORSE_ARROW = 'img_common_jt02';

export const paper = () => image(LookPicture.window, { sidedAlign: -4, stretch: true });

export const heading = (text = '') => title(text, { size: TypeSize.large, color: Look.cinnabar });

/** By how much the fight power would change. */
export const fightChange = (number: { color?: string; stroke?: string }) =>
  backed(
    row(
      { w: INNER, h: 56, gap: 12 },
      {
        fightNameTF: title('战力', { size: TypeSize.large, color: Look.gold }),
        fightNumTF: label('', { ...number, size: TypeSize.large }),
        fightImg: image('', { w: 32, h: 32 }),
      },
    ),
    LookPicture.plate,
  );
