/** The fonts are part of the phones' app. */
export const preloadIconFont = () => {}
