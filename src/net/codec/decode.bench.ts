import { figure } from '#test/bench/figure';
import { Transfer } from './Transfer';

const MEGABYTE = 1024 * 1024;

figure('1 MB of login information decoded', { budget: 15 }, () => {
  const transfer = new Transfer();
  const cards = (count: number) =>
    Array.from({ length: count }, (_, id) => {
      return { id, level: id % 300, exp: id * 977, locked: id % 2 === 0, skills: [id, id + 1, 3], name: `心法${id}` };
    });
  const bytesEach = transfer.encode(cards(1000)).length / 1000;
  const received = transfer.encode(cards(Math.round(MEGABYTE / bytesEach)));
  return () => {
    received.pos = 0;
    transfer.decode(received);
  };
});
