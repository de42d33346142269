import { afterEach, expect, test, vi } from 'vitest';
import { HostPage, pageGlobals } from './HostPage';
import { HttpRequest } from './HttpRequest';

afterEach(() => {
  delete pageGlobals.begunRequests;
  vi.useRealTimers();
});

test('a request that the page has started is used once, whatever its version', () => {
  const request = Promise.resolve(new Response());
  pageGlobals.begunRequests = { 'http://a/ver.json': request };
  expect(HostPage.takeBegun('http://a/ver.json?v=7')).toBe(request);
  expect(HostPage.takeBegun('http://a/ver.json?v=7')).toBeUndefined();
});

test('a started request without an answer fails like any other', async () => {
  vi.useFakeTimers();
  const silent = new Promise<Response>(() => {});
  const broken = Promise.resolve(new Response(new ReadableStream()));
  pageGlobals.begunRequests = { 'http://a/silent': silent, 'http://a/broken': broken };
  const requests = ['silent', 'broken'].map((name) => HttpRequest.once(`http://a/${name}`, {}, 'text', 1000));
  const answers = Promise.allSettled(requests);
  await vi.advanceTimersByTimeAsync(4000);
  expect((await answers).map(({ status }) => status)).toEqual(['rejected', 'rejected']);
});
