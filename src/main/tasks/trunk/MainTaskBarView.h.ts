import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, image, label, redDot, richText, spine } from '#ui/layout/pieces';
import { caption, medallion, ROUND_BUTTON, SMALL_DOT } from '../../buttons/pieces';

const OUTLINED = { size: TypeSize.small, ...ON_PICTURE };

/** The bar begins at the origin of `taskNode` and becomes wider with its text. */
export const MainTaskBarViewH = bind(
  CBaseView,
  {
    boundaryBtn: box(
      { x: -204, y: -4, ...ROUND_BUTTON },
      {
        uiSpine1: spine('ui_jingjie_halo', { x: 0, y: 8, scale: 0.55 }),
        boundaryImg: medallion('icon_boundary'),
        taskNodeNameTF: caption(),
        redImg: redDot(SMALL_DOT),
      },
    ),
    taskNode: box(
      { x: -144, y: 0, w: 0, h: 96 },
      {
        bgImg: image(LookPicture.card, { stretch: true, x: 0, y: 0, anchorX: 0, w: 320, h: 96 }),
        glowImg: image(LookPicture.selected, { stretch: true, x: -6, y: 0, anchorX: 0, w: 332, h: 108 }),
        uiSpine2: spine('ui_task_liuguang', { x: 160, y: 0, alpha: 0.6 }),
        iconImg: image('', { x: 52, y: 0, w: 64, h: 64 }),
        amountTF: label('', { x: 88, y: -24, align: 'right', ...OUTLINED, size: TypeSize.small }),
        descHTML: richText('', { x: 104, y: 0, anchorX: 0, align: 'left' }),
        doneImg: redDot({ x: 320, y: 44, w: 40, h: 40 }),
        // Guides point at the origin of this box. It lies at the lower right, where the hand covers no text.
        clickBox: box({ x: 256, y: -24, w: 320, h: 96, anchorX: 0.8, anchorY: 0.25 }),
      },
    ),
  },
  { w: 496, h: 112 },
);
