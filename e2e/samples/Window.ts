import { component } from '#engine/scene/ClassRegistry';
import { rewardRow } from '#model/cell/pieces';
import { RewardSOs } from '#model/reward/RewardSOs';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, column, editBox, image, label, list, row, spine, tabs, title } from '#ui/layout/pieces';
import type { Sample } from '../Sample';

export interface Letter {
  from: string;
  text: string;
  isRead: boolean;
}

const LetterItemH = bind(
  CBaseView,
  {
    iconImg: image('item_letter', { w: 88, h: 88 }),
    textBox: column(
      { grow: true, align: 'start', gap: 8 },
      {
        fromTF: label('', { fill: true, size: 28, align: 'left' }),
        textTF: label('', { fill: true, size: 20, color: Look.fadedInk, align: 'left' }),
      },
    ),
    readBtn: button('查看', { w: 128 }),
  },
  { flow: 'row', frame: 'card', w: 560, h: 128 },
);

@component('SampleLetterItem')
export class LetterItem extends LetterItemH {
  setData(letter: Letter): void {
    this.fromTF.text = letter.from;
    this.textTF.text = letter.text;
  }
}

const LetterWinH = bind(CBaseWin, {
  titleTF: title('邮件'),
  typeTabs: tabs(['全部', '未读', '已读']),
  nameInput: editBox('输入名字寻找信件', { fill: true }),
  letterList: list(() => LetterItem, { h: 416, empty: '没有这样的信件' }),
  giftBox: row(
    { gap: 24, h: 120 },
    { senderSpine: spine('pet', { w: 120, h: 120, anchorY: 0 }), giftRow: rewardRow({ grow: true, w: 400 }) },
  ),
  bottomBox: row({ gap: 24 }, { deleteBtn: button('删除已读'), drawAllBtn: button('一键领取', { main: true }) }),
});

/** A window with everything that windows are made of. */
@component('SampleLetterWin')
export class LetterWin extends LetterWinH {
  private letters: readonly Letter[] = [];

  override onShow(letters: readonly Letter[]): void {
    this.letters = letters;
    this.giftRow.array = new RewardSOs('0_0_12000,2_1003_1,2_1201_30').list;
    this.typeTabs.selectHandler = () => this.showLetters();
    this.nameInput.node.on('text-changed', this, this.showLetters);
    this.addClick(this.deleteBtn, this.deleteRead);
    this.showLetters();
  }

  private showLetters(): void {
    const wanted = [undefined, false, true][this.typeTabs.selectIndex];
    this.letterList.array = this.letters.filter(
      (letter) => (wanted === undefined || letter.isRead === wanted) && letter.from.includes(this.nameInput.text),
    );
  }

  private deleteRead(): void {
    this.letters = this.letters.filter((letter) => !letter.isRead);
    this.showLetters();
  }
}

const SENDERS = ['华山掌门', '丐帮长老', '武当弟子', '峨眉师太'];

export function manyLetters(count: number): Letter[] {
  return Array.from({ length: count }, (_, i) => ({
    from: `${SENDERS[i % 4]} 第${i + 1}封`,
    text: '江湖路远，特备薄礼一份，还望笑纳。',
    isRead: i % 3 === 0,
  }));
}

export const sample: Sample = async ({ login }) => {
  await login();
  LetterWin.openUI(manyLetters(1000));
};
