import { Node } from '#engine/scene/Node';
import { PEOPLE } from '#sandbox/skeletons/fighter/people';
import { SpineAnimation } from '#ui/spine/SpineAnimation';
import { NXImage } from '#ui/widgets/NXImage';
import type { Sample } from '../Sample';

/** The player's figures, the companions and the immortals, each beside its portrait. */
export const sample: Sample = async ({ root }) => {
  const loads = Object.keys(PEOPLE).map((name, i) => {
    const [x, y] = [((i % 4) - 1.5) * 180, 544 - Math.floor(i / 4) * 180];
    const portrait = new Node().pos(x - 44, y).scaleXY(0.7, 0.7);
    root.addChildLast(portrait);
    portrait.addComponent(NXImage).skin = name.replace(/^role_/, 'hero_head_');
    const figure = new SpineAnimation();
    root.addChildLast(figure.pos(x + 40, y - 80).scaleXY(0.8, 0.8));
    figure.playAni('idle', true);
    return figure.initByUrl(name);
  });
  await Promise.all(loads);
};
