import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { LineupPresetMiddleware } from '../../LineupPresetMiddleware';
import { LineupTabType } from '../../LineupTabType';
import { type Candidate, LineupListItem } from './LineupListItem';

const LineupListViewH = bind(
  CBaseView,
  { list: list(() => LineupListItem, { grid: true, empty: '尚未获得，先去江湖中寻访吧' }) },
  { w: 640, h: 400 },
);

function candidatesOf(kind: LineupTabType): Candidate[] {
  const preset = LineupPresetMiddleware.ins;
  if (kind === LineupTabType.PET) return preset.getPets();
  return kind === LineupTabType.IMMORTAL ? preset.getImmortal() : preset.getDarkArts();
}

/** The companions, the immortals or the hidden weapons to choose from. */
@component('LineupListView')
export class LineupListView extends LineupListViewH {
  show(kind: LineupTabType): void {
    this.list.array = candidatesOf(kind);
  }
}
