import { afterEach, expect, test } from 'vitest';
import { HostPage, pageGlobals } from './HostPage';

afterEach(() => {
  delete pageGlobals.begunRequests;
});

test('a request that the page has begun is handed out once, whatever its version', () => {
  const request = Promise.resolve(new Response());
  pageGlobals.begunRequests = { 'http://a/ver.json': request };
  expect(HostPage.takeBegun('http://a/ver.json?v=7')).toBe(request);
  expect(HostPage.takeBegun('http://a/ver.json?v=7')).toBeUndefined();
});
