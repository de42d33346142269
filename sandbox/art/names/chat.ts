export default {
  // Bubbles: the plain one, and one with a golden edge.
  QP_1: 'ui_card',
  img_chat_dk2: 'chat_klq_dk',
};
