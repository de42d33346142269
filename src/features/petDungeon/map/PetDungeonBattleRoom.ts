import { RoleAnimName } from '#battle/view/figure/RoleAnimName';
import { BattleMap } from '#battle/view/map/BattleMap';
import { Camera } from '#engine/camera/Camera';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { Node } from '#engine/scene/Node';
import { RenderLayer } from '#engine/scene/NodeEvent';
import { MapWorld } from '#main/worlds/MapWorld';
import { PlayerModule } from '#model/player/PlayerModule';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { bind, createView } from '#ui/layout/bind';
import { box, image, view } from '#ui/layout/pieces';
import { PetDungeonModule } from '../PetDungeonModule';
import { PetDungeonCameraController } from './PetDungeonCameraController';

const ORIGIN = { x: 0, y: 0 };
const shadow = (w: number) => image('shadow', { ...ORIGIN, w, h: 28 });

const PetDungeonBattleRoomH = bind(Component, {
  battleMap: view(() => BattleMap, ORIGIN),
  effectDownLayer: box(ORIGIN),
  petBox: box(ORIGIN, { petShadowImg: shadow(120), pet: view(() => RoleSpineAni, { ...ORIGIN, scale: 0.9 }) }),
  roleBox: box(ORIGIN, { roleShadowImg: shadow(100), role: view(() => RoleSpineAni, ORIGIN) }),
  mapFrontLayer: box(ORIGIN),
});

/** The landscape of the companion dungeon, with the hero and the pet who walk through it. It is made once and kept. */
@component('PetDungeonBattleRoom')
export class PetDungeonBattleRoom extends PetDungeonBattleRoomH {
  camera!: PetDungeonCameraController;
  world!: MapWorld;
  private action: string = RoleAnimName.STAND;

  static create(): PetDungeonBattleRoom {
    const room = createView(PetDungeonBattleRoom);
    room.mapFrontLayer.addChild(room.battleMap.frontBox);
    const camera = new Node('camera').addComponent(Camera);
    room.camera = Object.assign(new PetDungeonCameraController(), { room, camera });
    room.addChild(camera);
    room.node.attachComponent(room.camera);
    room.world = new MapWorld(room.node, camera, RenderLayer.COMPANIONS);
    return room;
  }

  /** Shows the hero and the pet anew: either may have changed. */
  showWalkers(): void {
    const pet = PetDungeonModule.ins.cultivation.pet?.getPetModelURL();
    this.role.standAs({ URL: PlayerModule.ins.getPlayerModelURL() ?? '' });
    this.pet.standAs({ URL: pet ?? '' });
    this.petShadowImg.visible = !!pet;
    this.act();
  }

  /** Name of a `RoleAnimName`. */
  setAction(action: string): void {
    if (action === this.action) return;
    this.action = action;
    this.act();
  }

  private act(): void {
    for (const walker of [this.role, this.pet]) walker.playAni(this.action, true);
  }
}
