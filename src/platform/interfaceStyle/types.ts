export type InterfaceStyleAdapter = {
  /** Overrides the system's appearance for this app. `unspecified` follows the system again. */
  setStyle(style: 'light' | 'dark' | 'unspecified'): void;
};
