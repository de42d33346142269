import { expect, test } from 'vitest';
import { Layout } from '#engine/layout/Layout';
import { Node } from '#engine/scene/Node';
import { NXImage } from '../NXImage';
import { StarContainer } from './StarContainer';
import { StarType } from './StarType';

function row(): { node: Node; stars: StarContainer; pictures: () => string[] } {
  const node = new Node('stars');
  node.addComponent(Layout);
  const shown = () => node.children.filter((child) => child.visible);
  const pictures = () =>
    shown().map((child) => child.getComponent(NXImage)?.__nx_skin.split('_').slice(3).join('_') ?? '');
  return { node, stars: StarContainer.create(node), pictures };
}

const { STAR, MARTIAL_ARTS, GROUP_FIGHTING } = StarType;

test.each<[string, (stars: StarContainer) => void, string[]]>([
  ['three stars', (s) => s.render(STAR, 3), ['xx_lu', 'xx_lu', 'xx_lu']],
  ['seven stars', (s) => s.render(STAR, 7), ['xx_lan', 'xx_lan', 'xx_lu', 'xx_lu', 'xx_lu']],
  ['ten stars', (s) => s.render(STAR, 10), Array(5).fill('xx_lan')],
  ['more stars than there are tiers', (s) => s.render(STAR, 76), ['hg', ...Array(4).fill('ty_hong')]],
  ['seven of a martial art', (s) => s.render(MARTIAL_ARTS, 7), ['yl', 'yl']],
  ['ten of a martial art', (s) => s.render(MARTIAL_ARTS, 10), Array(5).fill('yl')],
  ['seven with what is missing', (s) => s.renderOpt(MARTIAL_ARTS, 7), ['yl', 'yl', 'yldk', 'yldk', 'yldk']],
  ['none with what is missing', (s) => s.renderOpt(MARTIAL_ARTS, 0), Array(5).fill('xxdk')],
  ['a full row with what is missing', (s) => s.renderOpt(MARTIAL_ARTS, 5), Array(5).fill('xx')],
  ['none of a row of three', (s) => s.renderGroupOpt(GROUP_FIGHTING, 0, 3, false), ['', '', '']],
  ['one over a row of three', (s) => s.renderGroupOpt(GROUP_FIGHTING, 4, 3, false), ['']],
])('%s', (_, draw, expected) => {
  const { stars, pictures } = row();
  draw(stars);
  expect(pictures()).toEqual(expected);
});

test('a shorter row hides the remaining stars, and an inactive row stays as it is', () => {
  const { node, stars, pictures } = row();
  stars.render(STAR, 5);
  stars.render(STAR, 3);
  expect([node.children.length, pictures().length]).toEqual([5, 3]);
  node.active = false;
  stars.render(STAR, 0);
  node.active = true;
  expect(pictures()).toHaveLength(3);
});
