import { CBaseView } from '#ui/base/CBaseView';
import { watchActivities } from '../watchActivities';

/** A tab of a storage box that shows the activity of its UI id: drawn when it is selected, and at every change. */
export class ActivityTab extends CBaseView {
  protected uiId = '';

  override regView(): void {
    watchActivities(this, this.redraw);
  }

  onSelectShow(uiId: string): void {
    this.uiId = uiId;
    this.redraw();
  }

  protected redraw(): void {}
}
