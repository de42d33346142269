import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, view } from '#ui/layout/pieces';
import { SelectCheckItem } from '#ui/widgets/SelectCheckItem';
import type { SkipChoice } from './SkipChoice';

const SkipBoxH = bind(
  CBaseView,
  { checkItem: view(() => SelectCheckItem), captionTF: label('跳过战斗', { color: Look.fadedInk }) },
  { flow: 'row', gap: 0 },
);

/** The check box for skipping the battles of a mode. */
@component('SkipBox')
export class SkipBox extends SkipBoxH {
  /** Called each time the box is shown. */
  show(choice: SkipChoice): void {
    this.checkItem.isDefault = choice.isOn;
    this.checkItem.setHandler(this, () => {
      choice.toggle();
      this.checkItem.isDefault = choice.isOn;
    });
  }
}
