import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, createView } from '#ui/layout/bind';
import { button, column, editBox, image, label, list, progress, row, slider, title } from '#ui/layout/pieces';
import type { Sample } from '../Sample';

interface Letter {
  from: string;
  text: string;
  share: number;
}

const LetterItemH = bind(
  CBaseView,
  {
    iconImg: image('item_letter', { w: 88, h: 88 }),
    textBox: column(
      { grow: true, align: 'start', gap: 8 },
      {
        fromTF: label('', { size: 28, align: 'left' }),
        textTF: label('', { fill: true, size: 20, color: '#6d6257', align: 'left' }),
      },
    ),
    readBtn: button('查看', { w: 128 }),
  },
  { flow: 'row', frame: 'card', w: 560, h: 128 },
);

@component('SampleLetterItem')
class LetterItem extends LetterItemH {
  setData(letter: Letter): void {
    this.fromTF.text = letter.from;
    this.textTF.text = letter.text;
  }
}

const LetterWinH = bind(CBaseWin, {
  titleTF: title('邮件'),
  nameInput: editBox('输入名字寻找信件', { fill: true }),
  letterList: list(() => LetterItem, { h: 560 }),
  progressBar: progress({ fill: true }),
  soundSlider: slider({ fill: true }),
  bottomBox: row({ gap: 24 }, { deleteBtn: button('删除已读'), drawAllBtn: button('一键领取', { main: true }) }),
});

@component('SampleLetterWin')
class LetterWin extends LetterWinH {}

export const sample: Sample = ({ root }) => {
  const window = createView(LetterWin);
  root.addChildLast(window);
  const names = ['华山掌门', '丐帮长老', '武当弟子', '峨眉师太'];
  window.letterList.array = Array.from({ length: 1000 }, (_, i) => ({
    from: `${names[i % 4]} 第${i + 1}封`,
    text: '江湖路远，特备薄礼一份，还望笑纳。',
  }));
  window.progressBar.progress = 0.6;
  window.soundSlider.progress = 0.3;
};
