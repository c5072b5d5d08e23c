/**
 * Screens and tabs that others cover aren't displayed, and lists without a size forget where they were scrolled to.
 * With these styles they keep their layout, and the browser still doesn't draw them. What has faded in names its own
 * visibility, and would show through.
 *
 * `content-visibility: hidden` would spare more. But on a busy machine Chromium 156 at times leaves it on a screen
 * that is uncovered again, and the page blank.
 */
export const installCoveredScreenStyles = () => {
  const styles = document.createElement("style")
  styles.textContent = `[aria-hidden="true"][style*="display: none"] {
    display: flex !important;
    visibility: hidden;
  }
  [aria-hidden="true"][style*="display: none"] [style*="visibility"] {
    visibility: hidden !important;
  }`
  document.head.append(styles)
}
