/** The page shows the same picture until the app can: it must not blink. */
export const Logo = () => (
  <img src="/logo.png" width={240} decoding="sync" alt="言波 Kotonami" />
);
