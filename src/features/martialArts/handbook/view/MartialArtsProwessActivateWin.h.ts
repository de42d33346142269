import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { COVER_SIDE } from '#ui/layout/darken';
import { Look, LookPicture } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  column,
  image,
  label,
  list,
  progress,
  repeat,
  richText,
  row,
  scroll,
  title,
  view,
} from '#ui/layout/pieces';
import { MartialArtsProwessDotItem } from './MartialArtsProwessDotItem';
import { MartialArtsProwessTipItem } from './MartialArtsProwessTipItem';
import { MasteryEntry } from './MasteryEntry';

/** The distance from one level's dot to the next. */
export const DOT_PITCH = 92;

const ARROW = { y: 16, w: 56, h: 112 };
const arrowSize = { x: 0, y: 0, w: 28, h: 36 };

export const MartialArtsProwessActivateWinH = bind(CBaseWin, {
  titleTF: title('功法造诣'),
  typeList: list(() => MasteryEntry, { horizontal: true, h: 168, grow: false }),
  levelTF: label('', { size: 36, color: Look.cinnabar }),
  titleBox: row(
    { w: 560, h: 72, gap: 8, live: true },
    {
      nextTF: label('', { color: Look.fadedInk }),
      helpBtn: box({ w: 72, h: 72 }, { helpImg: image('badge_问', { x: -8, y: 0, w: 44, h: 44 }) }),
    },
  ),
  pageBox: box(
    { w: 560, h: 112 },
    {
      levelBar: progress({ x: 0, y: 16, w: 4 * DOT_PITCH, h: 16 }),
      dotBox: repeat(() => MartialArtsProwessDotItem, { flow: 'box', x: 0, y: 0, w: 5 * DOT_PITCH, h: 112 }),
      preBtn: box({ ...ARROW, x: -256 }, { preImg: image('arrow', { ...arrowSize, angle: 180 }) }),
      nextBtn: box({ ...ARROW, x: 256 }, { nextImg: image('arrow', arrowSize) }),
    },
  ),
  descBox: backed(
    column(
      { w: 560, h: 176, pad: 24 },
      { descPanel: scroll({ align: 'start', live: true }, { descHtml: richText('', { w: 512, color: '#495365' }) }) },
    ),
    LookPicture.card,
  ),
  sureBtn: button('升级', { main: true }),
  clickBox: box(
    { x: 0, y: 0, w: COVER_SIDE, h: COVER_SIDE, visible: false },
    { tipItem: view(() => MartialArtsProwessTipItem, { x: 0, y: -64 }) },
  ),
});
