const places = [1, 2, 3].flatMap((place) => [
  [`img_phb_no${place}bg`, 'ui_guang'],
  [`img_phb_no${place}wzdk`, `pedestal_${place}`],
]);

export default {
  ...Object.fromEntries(places),
  img_phb_self: 'own_klq_dk',
  img_phb_banner: 'ui_banner_blue',
};
