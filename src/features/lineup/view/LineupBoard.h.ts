import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, column, label, repeat, row, view } from '#ui/layout/pieces';
import { LineupDartsSlotItem } from './slots/LineupDartsSlotItem';
import { LineupImmortalSlotItem } from './slots/LineupImmortalSlotItem';
import { LineupMASlotItem } from './slots/LineupMASlotItem';
import { LineupPetSlotItem } from './slots/LineupPetSlotItem';

const CAPTION = { size: TypeSize.small, color: Look.deepPaper };
/** The lower row is drawn smaller, so that seven places fit. */
const LOWER_SCALE = 0.75;
const LOWER_CAPTION = { ...CAPTION, size: 26 };

const cardPlace = (index: number) => view(() => LineupMASlotItem, { x: (index - 2) * 128, y: -16 });

export const LineupBoardH = bind(
  CBaseView,
  {
    cardBox: box(
      { x: 0, y: 62, w: 640, h: 200 },
      {
        zhudongTagBox: label('主动', { ...CAPTION, x: 0, y: 86 }),
        qinggongTagBox: label('轻功', { ...CAPTION, x: -256, y: 86 }),
        xinfaTagBox: label('心法', { ...CAPTION, x: 128, y: 86 }),
        maBox1: cardPlace(0),
        maBox2: cardPlace(1),
        maBox3: cardPlace(2),
        maBox4: cardPlace(3),
        maBox5: cardPlace(4),
      },
    ),
    sectionBox: row(
      { x: 0, y: -102, w: 640 / LOWER_SCALE, h: 152, gap: 20, scale: LOWER_SCALE, live: true },
      {
        petSection: column(
          { gap: 4 },
          {
            petTF: label('侠客', LOWER_CAPTION),
            petBoxs: repeat(() => LineupPetSlotItem, { flow: 'row', gap: 4, w: 344, h: 112 }),
          },
        ),
        immortalSection: column(
          { gap: 4 },
          {
            immortalTF: label('仙缘', LOWER_CAPTION),
            immortalBoxs: repeat(() => LineupImmortalSlotItem, { flow: 'row', gap: 4, w: 344, h: 112 }),
          },
        ),
        weaponSection: column(
          { gap: 4 },
          { weaponTF: label('暗器', LOWER_CAPTION), weaponBox: view(() => LineupDartsSlotItem) },
        ),
      },
    ),
  },
  { w: 640, h: 324 },
);
