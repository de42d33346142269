import type { Button } from '#engine/controls/Button';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import type { Piece, Place } from '#ui/layout/Piece';
import { box, button, image, richText, title } from '#ui/layout/pieces';
import type { LabelText } from '#ui/text/LabelText';
import type { SuperText } from '#ui/text/SuperText';
import type { NXImage } from '#ui/widgets/NXImage';
import { LOGIN_BACKGROUND } from './loginBackground';

/** The background. It covers what lies below from the first frame; `showLoginBackground` fits it to the screen. */
export const background = (): Piece<NXImage> => image(LOGIN_BACKGROUND, { x: 0, y: 0 });

/** Stands before the sun of the game's own background; one that a channel brings has a middle of its own. */
export const swordsman = () =>
  box(
    { w: 480, h: 536, wcenterX: 0, wcenterY: 8 },
    { cragImg: image('scenery_crag', { x: 0, y: -136 }), figureImg: image('scenery_swordsman', { x: 0, y: 128 }) },
  );

/** The game's name over the landscape. */
export const gameName = (place: Place = { wtop: 168, wcenterX: 0 }): Piece<LabelText> =>
  title('江湖', { size: 136, color: Look.ink, stroke: Look.paper, ...place });

/** A button for what is seldom needed, in a column at the upper right. The channel says which of them there are. */
export const cornerButton = (text: string, visible = false): Piece<Button> =>
  button(text, { w: 112, h: 72, size: 24, visible });

/** A strip of paper at the lower edge, under the small print; `height` of it is seen. */
export const paperStrip = (height: number): Piece<NXImage> =>
  image(LookPicture.card, { w: 760, h: height + 120, wbottom: -120, wcenterX: 0, alpha: 0.9, stretch: true });

/** The channel's copyright and licence text. */
export const licence = (place: Place = { wbottom: 40, wcenterX: 0 }): Piece<SuperText> =>
  richText('', { size: TypeSize.small, align: 'center', w: 656, ...place });
