/**
 * Screens and tabs that others cover aren't displayed, and lists without a size forget where they were scrolled to.
 * With these styles they keep their layout, and the browser still doesn't draw them.
 */
export const installCoveredScreenStyles = () => {
  const styles = document.createElement("style")
  styles.textContent = `[aria-hidden="true"][style*="display: none"] {
    display: flex !important;
    visibility: hidden;
    content-visibility: hidden;
  }`
  document.head.append(styles)
}
