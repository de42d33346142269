import { afterEach, expect, test, vi } from 'vitest';
import { placeVector } from './vectorPlaces';

/** Reads every picture except those whose text says that they are broken. */
class PageImage {
  src = '';

  async decode(): Promise<void> {
    if (this.src.includes('broken')) throw new Error('unreadable');
  }
}

const HEAD = { width: 20, height: 10 };
const picture = (content: string) => `<svg width="20" height="10">${content}</svg>`;
const textOf = (image: HTMLImageElement) => decodeURIComponent(image.src);

afterEach(() => vi.unstubAllGlobals());

test('small pictures that arrive together share a document, but not their ids', async () => {
  vi.stubGlobal('Image', PageImage);
  const leaf = picture('<path id="a"/><use href="#a"/><path fill="url(#a)"/>');
  const [first, second] = await Promise.all([placeVector(leaf, HEAD), placeVector(leaf, HEAD)]);
  expect(second.image).toBe(first.image);
  expect(second.y).toBeGreaterThanOrEqual(first.y + HEAD.height);
  expect(textOf(first.image)).toContain('<path id="p0-a"/><use href="#p0-a"/><path fill="url(#p0-a)"/>');
  expect(textOf(first.image)).toContain('<path id="p1-a"/><use href="#p1-a"/><path fill="url(#p1-a)"/>');
});

test('a picture that can’t be read fails alone', async () => {
  vi.stubGlobal('Image', PageImage);
  const [good, bad] = await Promise.allSettled(
    [picture('good'), picture('broken')].map((svg) => placeVector(svg, HEAD)),
  );
  expect(good.status).toBe('fulfilled');
  expect(bad.status).toBe('rejected');
});
