import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { label, progress } from '#ui/layout/pieces';
import type { Progress } from './shown';

const DartsExpBarH = bind(
  CBaseView,
  {
    progressBar: progress({ fill: true }),
    expTF: label('', { over: true, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: 280, h: 32 },
);

/** A bar with its numbers: fragments against their price, or experience. */
@component('DartsExpBar')
export class DartsExpBar extends DartsExpBarH {
  show({ text, share }: Progress): void {
    this.progressBar.progress = share;
    this.expTF.text = text;
  }
}
