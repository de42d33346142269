import { AttrChangeList } from '#model/attribute/view/AttrChangeList';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, closeButton, image, label, redDot, row, spine, stack, title, view } from '#ui/layout/pieces';
import { BoundaryTaskItem } from './BoundaryTaskItem';
import { BoundaryVoiceBtn } from './BoundaryVoiceBtn';

/** Distance from the middle to each of the two badges. */
export const BADGE_X = 160;

export const BoundaryWinH = bind(
  CBaseWin,
  {
    titleTF: title('境界'),
    closeBtn: closeButton(),
    figureBox: box(
      { w: 560, h: 288 },
      {
        hillsImg: image('ui_banner_teal', { x: 0, y: 0, w: 560, h: 288 }),
        auraSpine: spine('ui_jingjie_halo', { x: 0, y: 0, scale: 1.5, play: 'loop', loop: true }),
        spine: spine('meditate', { x: 0, y: -100, scale: 1.55 }),
        seatImg: image('realm_seat', { x: 0, y: -92, w: 280, h: 96 }),
        bobaoBtn: view(() => BoundaryVoiceBtn, { x: 236, y: 100 }),
      },
    ),
    stageBox: box(
      { w: 560, h: 104 },
      {
        curBoundaryImg: image('', { x: -BADGE_X, y: 18, w: 224, h: 64 }),
        arrowsImg: image('arrow', { x: 0, y: 18, w: 32, h: 40 }),
        nextBoundaryImg: image('', { x: BADGE_X, y: 18, w: 224, h: 64 }),
        levelBox: box(
          { x: 0, y: -34, w: 560, h: 32 },
          {
            curLevelTF: label('', { x: -BADGE_X, y: 0, color: Look.fadedInk }),
            nextLevelTF: label('', { x: BADGE_X, y: 0, color: Look.jade }),
          },
        ),
      },
    ),
    attrList: view(() => AttrChangeList, { h: 144 }),
    taskBox: row(
      { gap: 10 },
      {
        taskItemOne: view(() => BoundaryTaskItem),
        taskItemTwo: view(() => BoundaryTaskItem),
        taskItemThree: view(() => BoundaryTaskItem),
      },
    ),
    footBox: stack(
      {},
      {
        upgrageBtn: button('突破', { main: true, w: 272 }, { redPointImg: redDot() }),
        maxTF: title('已臻化境，再无可破之关', { x: 0, y: 0, visible: false, color: Look.cinnabar }),
      },
    ),
  },
  { gap: 12 },
);
