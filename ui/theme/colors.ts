/** Colours that are the same in every theme. */
export const colors = {
  accent: '#3D996E',
  messages: '#F08700',
  badge: '#F49F0B',
  error: '#f44336',
  delete: '#D70000',
  placeholder: '#767676',
  text: '#3B3B3B',
  line: '#ccc',
}
