import { ChatFaceConfigLO } from '#tables/chat/ChatFaceConfigLO';
import { rows } from '#tables/core/TableWriter';

const FACES = {
  抱拳: 'fist',
  佩服: 'thumb-up',
  干杯: 'wine-jar',
  请茶: 'teapot',
  看剑: 'crossed-swords',
  送花: 'lotus-flower',
  心动: 'hearts',
  心碎: 'broken-heart',
  发财: 'two-coins',
  闭关: 'meditation',
  困了: 'night-sleep',
  告辞: 'run',
};

export default rows(
  ChatFaceConfigLO,
  Object.entries(FACES).map(([name, emblem], index) => ({ id: 10 + index, name, faceImg: `menu_${emblem}` })),
);
