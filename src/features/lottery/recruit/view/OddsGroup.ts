import type { Component } from '#engine/scene/Component';
import type { Label } from '#engine/text/Label';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, repeat, row } from '#ui/layout/pieces';
import type { Repeater } from '#ui/widgets/Repeater';
import type { Chance } from '../odds';

export interface OddsCell extends Component {
  setData(entry: Chance): void;
}

/** One group of any pool's odds: a heading, and as many lines of cells as its rewards need. */
export class OddsGroup extends CBaseView {
  declare qualityNameTF: Label;
  declare oddTF: Label;
  declare contentBox: Repeater<OddsCell>;

  showGroup(name: string, percent: string, chances: readonly Chance[]): void {
    this.qualityNameTF.text = name;
    this.oddTF.text = percent && `概率：${percent}`;
    this.contentBox.show(chances, (cell, entry) => cell.setData(entry));
    fitView(this.node);
  }
}

/** The base class of a group whose rewards stand in these cells, four in a line. */
export const oddsGroupOf = (cell: () => new () => OddsCell) =>
  bind(
    OddsGroup,
    {
      headBox: row(
        { gap: 0 },
        {
          qualityNameTF: label('', { w: 288, size: 28, align: 'left' }),
          oddTF: label('', { w: 208, align: 'right', color: Look.cinnabar }),
        },
      ),
      contentBox: repeat(cell, { flow: 'grid', w: 520, columns: 4, gap: 8 }),
    },
    { frame: 'card', pad: [16, 16, 24, 16], w: 560, gap: 8 },
  );
