/** How far the app's left edge lies from the window's. On phones it fills the window. */
export const columnLeft = () => 0;
