import { expect, test, vi } from 'vitest';
import { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { Label } from '#engine/text/Label';
import { App } from '#framework/App';
import { BackpackWin } from '#model/bag/view/BackpackWin';
import { NetMgr } from '#net/NetMgr';
import { Crawler } from './Crawler';

/** Puts a text that takes taps into the bag in place of everything else, and crawls the bag. */
async function crawlWith(text: string, onTap: () => void, canBeLeft = true) {
  vi.spyOn(App.log, 'error').mockImplementation(() => {});
  vi.spyOn(BackpackWin.prototype, 'onRefresh').mockImplementation(function (this: BackpackWin) {
    for (const child of this.node.children) child.visible = false;
    this.modalClick = canBeLeft;
    const planted = new Node('plantedBtn');
    planted.addComponent(Label).text = text;
    planted.on(NodeEvent.TOUCH_END, this, onTap);
    this.node.addChildLast(planted);
  });
  const crawler = new Crawler('veteran', 1);
  await crawler.crawl('BACKPACK');
  const { errors, warnings } = crawler.findings;
  return [...errors, ...warnings].map(([finding, way]) => `${way} → ${finding}`);
}

const nothing = () => {};
const throwing = () => {
  throw new Error('planted');
};

test.each([
  ['a handler that throws', () => crawlWith('好', throwing), /BackpackWin\/plantedBtn → Error: planted\n +at /],
  ['a request without an answer', () => crawlWith('好', () => NetMgr.ins.send(127, 120)), /plantedBtn → .*module 127/],
  ['a broken text', () => crawlWith('剩余undefined次', nothing), /BACKPACK → .*plantedBtn "剩余undefined次"/],
  ['a text outside its window', () => crawlWith('长'.repeat(40), nothing), /stands outside BackpackWin/],
  ['a window without a way out', () => crawlWith('好', nothing, false), /No tap leaves BackpackWin/],
])('the crawler finds %s, and says where', async (_, crawl, finding) => {
  expect(await crawl()).toContainEqual(expect.stringMatching(finding));
});
