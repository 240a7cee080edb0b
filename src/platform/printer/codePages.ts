/**
 * The single-byte character sets used on receipts, in order of preference: the number that `ESC t` selects, the
 * encoder's name and the name for `TextDecoder`.
 */
export const codePages = [
  {number: 16, name: 'windows1252', label: 'windows-1252'},
  {number: 17, name: 'cp866', label: 'ibm866'},
  {number: 48, name: 'windows1254', label: 'windows-1254'},
  {number: 45, name: 'windows1250', label: 'windows-1250'},
  {number: 46, name: 'windows1251', label: 'windows-1251'},
  {number: 47, name: 'windows1253', label: 'windows-1253'},
  {number: 50, name: 'windows1256', label: 'windows-1256'},
] as const;
