const letters = [...'ABCD'].flatMap((letter) => {
  const [lit, plain] = letter === 'C' ? ['01', '02'] : ['02', '01'];
  const sign = '甲乙丙丁'['ABCD'.indexOf(letter)];
  return [
    [`img_dzqc_xx${letter}${lit}`, `seal_${sign}`],
    [`img_dzqc_xx${letter}${plain}`, `name_${sign}`],
  ];
});

export default {
  ...Object.fromEntries(letters),
  img_dzqc_xx01: 'ui_card',
  img_dzqc_xx02: 'option_klq_dk',
  'img_dzqc_zhujian 01': 'ui_card',
  'img_dzqc_zhujian 02': 'subject_klq_dk',
  img_dzqc_lx1: 'menu_scroll-brush',
  img_dzqc_lx2: 'menu_open-book',
  img_dzqc_lx3: 'menu_crossed-swords',
};
