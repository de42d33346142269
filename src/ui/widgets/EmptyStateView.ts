import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '../base/CBaseView';
import { bind } from '../layout/bind';
import { Look } from '../layout/look';
import { image } from '../layout/pieces/image';
import { label } from '../layout/pieces/texts';

const EmptyStateViewH = bind(
  CBaseView,
  {
    pictureImg: image('ui_empty', { w: 400, h: 200 }),
    textTF: label('', { w: 560, wrap: true, color: Look.fadedInk }),
  },
  { gap: 8 },
);

/** Takes the place of an empty list, and says what the player can do. Its view shows and hides it. */
@component('EmptyStateView')
export class EmptyStateView extends EmptyStateViewH {
  get text(): string {
    return this.textTF.text;
  }
  set text(value: string) {
    this.textTF.text = value;
  }
}
