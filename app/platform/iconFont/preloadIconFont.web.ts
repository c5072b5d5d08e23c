/** Browsers ask for a font only when they draw with it. */
export const preloadIconFont = () => void document.fonts.load("1em icomoon-outline").catch(() => {})
