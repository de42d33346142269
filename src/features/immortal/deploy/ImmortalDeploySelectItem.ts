import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import { ImmortalModule } from '../ImmortalModule';
import type { ImmortalVoData } from '../ImmortalVoData';
import { ImmortalHead } from './ImmortalHead';

const ImmortalDeploySelectItemH = bind(ImmortalHead, {
  deployImg: image('tiny_seal_上阵', { x: 36, y: 36, scale: 0.7 }),
});

/** An immortal to be chosen. The seal tells of the saved lineup, not of the edited one. */
@component('ImmortalDeploySelectItem')
export class ImmortalDeploySelectItem extends ImmortalDeploySelectItemH {
  declare dataSource: ImmortalVoData;

  show(selectedId: number | undefined): void {
    const { id } = this.dataSource.lo;
    this.showHead(this.dataSource, id === selectedId);
    this.deployImg.visible = ImmortalModule.ins.isBattleImmortal(id);
  }
}
