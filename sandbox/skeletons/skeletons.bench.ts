import { Texture2D } from '#engine/assets/Texture2D';
import { Camera } from '#engine/camera/Camera';
import { Drawing } from '#engine/render/Drawing';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { readSkeleton } from '#engine/spine/readSkeleton';
import { Skeleton } from '#engine/spine/Skeleton';
import { SkeletonAtlas } from '#engine/spine/SkeletonAtlas';
import { SkeletonData } from '#engine/spine/SkeletonData';
import { figure } from '#test/bench/figure';
import { createSkeleton } from './createSkeleton';

figure('200 skeletons, all moving, one frame', { budget: 1 }, () => {
  Drawing.ins.backend = { prepare() {}, draw() {} };
  const datas = ['hero_jian', 'pet_1', 'monster_1', 'fx_shengji'].map((name) => {
    const { json, atlas } = createSkeleton(name).files();
    const textures = [new Texture2D(1024, 512)];
    return new SkeletonData(readSkeleton(json, new SkeletonAtlas(atlas), textures), textures);
  });
  const scene = new Node('scene');
  scene.addComponent(Camera);
  for (let i = 0; i < 200; i++) {
    const skeleton = new Node().addComponent(Skeleton);
    skeleton.skeletonData = datas[i % datas.length];
    skeleton.setAnimation(0, 'idle', true);
    skeleton.animationTime = i / 100;
    scene.addChildLast(skeleton);
  }
  Director.ins.runScene(scene);
  return () => Director.ins.step(1 / 60);
});
