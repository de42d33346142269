import { SkipBox } from '#battle/view/room/SkipBox';
import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, createView } from '#ui/layout/bind';
import { box, button, column, grid, label, list, row, scroll, title, view } from '#ui/layout/pieces';
import { SelectCheckItem } from '#ui/widgets/SelectCheckItem';
import { SwitchButtonScript } from '#ui/widgets/SwitchButtonScript';
import { StarContainer } from '#ui/widgets/star/StarContainer';
import { StarType } from '#ui/widgets/star/StarType';
import type { Sample } from '../Sample';

@component('SampleEmptyItem')
class EmptyItem extends bind(CBaseView, { nameTF: label() }, { w: 240, h: 120 }) {}

const WidgetsWinH = bind(CBaseWin, {
  titleTF: title('杂物'),
  starBox: row({ gap: 32 }, { starRow: row({ h: 40, w: 200, gap: 0 }), missingRow: row({ h: 40, w: 200, gap: 0 }) }),
  checkBox: row(
    { gap: 8 },
    {
      musicItem: view(() => SelectCheckItem),
      musicTF: label('音乐'),
      soundItem: view(() => SelectCheckItem),
      soundTF: label('音效'),
      plantItem: view(() => SwitchButtonScript, {}, { key: 'ONEKEY_PLANT', text: '一键种植' }),
    },
  ),
  skipBox: view(() => SkipBox),
  textPanel: scroll(
    { h: 200 },
    {
      storyTF: label('江湖路远，少侠初入山门，师父命你先去后山挑水劈柴。三年之后，方传你一招半式。'.repeat(4), {
        wrap: true,
        align: 'left',
      }),
    },
  ),
  middleBox: row(
    { gap: 16, fill: true },
    {
      friendList: list(() => EmptyItem, { w: 264, h: 264, empty: '还没有好友，去广场看看' }),
      cellBox: grid(
        { columns: 3, gap: 8 },
        {
          aBox: box({ w: 80, h: 80 }),
          bBox: box({ w: 80, h: 80 }),
          cBox: box({ w: 80, h: 80 }),
          dBox: box({ w: 80, h: 80 }),
        },
      ),
    },
  ),
  bottomBox: row({ gap: 24 }, { grayBtn: button('未解锁'), goBtn: button('前往', { main: true }) }),
  hintTF: column({}, { firstTF: label('每日五点重置', { size: 20 }) }),
});

@component('SampleWidgetsWin')
class WidgetsWin extends WidgetsWinH {}

export const sample: Sample = ({ root }) => {
  const window = createView(WidgetsWin);
  root.addChildLast(window);
  StarContainer.create(window.starRow, (star) => star.size(40, 40)).render(StarType.STAR, 7);
  StarContainer.create(window.missingRow, (star) => star.size(40, 40)).renderOpt(StarType.MARTIAL_ARTS, 7);
  window.musicItem.isDefault = true;
  window.friendList.array = [];
  window.grayBtn.gray = true;
};
