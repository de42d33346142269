import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { box, column, image, label, row } from '#ui/layout/pieces';
import { tipsText } from '#ui/tips/pieces';
import { QualityTextUtil } from '../../quality/QualityTextUtil';

const REACHED = '#FFDF75';
const NOT_REACHED = '#878C91';
const WIDTH = 544;
const TEXT_WIDTH = 440;

const LevelRowH = bind(
  CBaseView,
  {
    levelBox: row(
      { w: WIDTH, align: 'start', justify: 'start', pad: [12, 0, 12, 0], gap: 16 },
      {
        levelTF: label('', { w: 88 }),
        textBox: column({ align: 'start', gap: 8 }, { descHtml: tipsText({ w: TEXT_WIDTH }), comtentBox: box() }),
      },
    ),
    xianImg: image('img_fgx', { w: WIDTH, h: 4, alpha: 0.4 }),
  },
  { w: WIDTH, gap: 0 },
);

/** What one level brings. Levels that the player has reached are bright. */
export class LevelRow extends LevelRowH {
  protected showRow(level: string, text: string, isReached: boolean, isLast: boolean): void {
    this.levelTF.text = level;
    this.levelTF.fontColor = isReached ? REACHED : NOT_REACHED;
    this.descHtml.text = text;
    this.xianImg.visible = !isLast;
    this.fit();
  }

  protected fit(): void {
    fitView(this.node);
  }

  protected colored(text: string, isReached: boolean, reached: string, notReached = NOT_REACHED): string {
    return QualityTextUtil.appendColor(text, isReached ? reached : notReached);
  }
}
