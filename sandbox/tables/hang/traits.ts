/** What a boss may be known for, by the martial arts that make it so. */
export const TRAITS = [
  { id: 1, arts: [2], name: '透甲', desc: '刀势沉猛，护甲挡不住全部劲力。' },
  { id: 2, arts: [3, 18, 22], name: '震魄', desc: '中招者可能眩晕，片刻动弹不得。' },
  { id: 3, arts: [1], name: '见血', desc: '剑剑见血，伤口久久不止。' },
  { id: 4, arts: [4], name: '破阵', desc: '枪势刚猛，中招者可能防御大减。' },
  { id: 5, arts: [5], name: '淬毒', desc: '飞针淬毒，中招者还可能施展不出功法。' },
  { id: 6, arts: [7, 25], name: '炽烈', desc: '中招者身染火毒，数息之后发作。' },
  { id: 7, arts: [6], name: '玄寒', desc: '寒气侵体，积满三次便会冻结。' },
  { id: 8, arts: [11], name: '鬼步', desc: '遇袭时身法忽变，教人难以击中。' },
];
