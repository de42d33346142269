import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, createView } from '#ui/layout/bind';
import { column, label, richText, title } from '#ui/layout/pieces';
import { PopMsg } from '#ui/toast/PopMsg';
import type { Sample } from '../Sample';

const TextsWinH = bind(CBaseWin, {
  titleTF: title('文字样式'),
  textBox: column(
    { gap: 24 },
    {
      plainTF: label('普通文字 1234567890 Wulin', { size: 24 }),
      smallTF: label('小号文字，写在图标下面', { size: 20, color: '#6d6257' }),
      strokeTF: label('描边文字 +1280', { size: 36, color: '#f3ead8', stroke: '#b23a2e' }),
      wrapTF: label('一段较长的说明会在这一栏的宽度里自动换行，标点不会出现在行首，English words stay whole.', {
        w: 480,
        wrap: true,
        align: 'left',
      }),
      richHtml: richText(
        '获得<color=#3f7d68>青锋剑</color>×1，<outline color=#2b2622 width=2><color=#c9a24b>传说品质</color></outline><br/>' +
          "消耗 <img src='tiny_gold' width=32 height=32/> 1280，<size=36>大字</size>与<u><color=#b23a2e>可点的文字</color></u>",
        { w: 480 },
      ),
    },
  ),
});

@component('SampleTextsWin')
class TextsWin extends TextsWinH {}

export const sample: Sample = async ({ root }) => {
  // Below the messages, which stand over the middle of the screen.
  root.addChildLast(createView(TextsWin).pos(0, -240));
  await PopMsg.init();
  PopMsg.showByArray(['数量不足', '没有可领取的奖励', '恭喜少侠获得青锋剑']);
  await new Promise<void>((resolve) => App.timer.once(400, null, resolve));
};
