// Offered to servers, data and hosts: nothing in the game calls it.

import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { App } from '#framework/App';
import { PsdLayoutData } from './PsdLayoutData';
import { PsdLayoutNode } from './PsdLayoutNode';
import { PsdReader } from './PsdReader';

type Sprites = ReadonlyMap<string, SpriteFrame>;

/** Builds the nodes of an exported design beside its own node. A tool for authors. */
@component('PsdLayoutBuilder')
export class PsdLayoutBuilder extends Component {
  /** The loaded pictures, kept after the first load. */
  nameToSpriteFrame: Sprites | null = null;

  /** Builds the nodes. If the file is damaged, it throws before any is built. */
  Begin(): void {
    const layout = this.GetLayout();
    App.log.log(`layout:${layout.name}`);
    this.GetAllRes((sprites) => {
      App.log.log(`资源加载完成!${sprites.size}`);
      const { parent } = this.node;
      if (parent) layout.Create(parent, sprites);
    });
  }

  GetLayout(): PsdLayoutNode {
    const file = this.data.layout;
    if (!file) throw new Error(`PsdLayoutData on "${this.node.name}" has no layout file`);
    return new PsdLayoutNode(new PsdReader(file.buffer));
  }

  /** Calls back when every picture has loaded or failed, or at once if there are none. */
  GetAllRes(callback: (sprites: Sprites) => void): void {
    if (this.nameToSpriteFrame) {
      callback(this.nameToSpriteFrame);
      return;
    }
    const ids = Object.entries((this.data.nameToUuids?.json ?? {}) as Record<string, string>);
    const sprites = new Map<string, SpriteFrame>();
    let left = ids.length;
    if (left === 0) callback(sprites);
    for (const [name, id] of ids) {
      void App.loader.loadOne(id, SpriteFrame).then((res) => {
        if (res) sprites.set(name, res.imlp());
        else App.log.error(`资源:${name}加载失败!`);
        left--;
        if (left > 0) return;
        this.nameToSpriteFrame ??= sprites;
        callback(sprites);
      });
    }
  }

  private get data(): PsdLayoutData {
    const data = this.getComponent(PsdLayoutData);
    if (!data) throw new Error(`"${this.node.name}" has a PsdLayoutBuilder but no PsdLayoutData`);
    return data;
  }
}
