/**
 * Screens and tabs that others cover aren't displayed, and lists without a size forget where they were scrolled to.
 * With these styles they keep their layout, and the browser still doesn't draw them. What has faded in declares itself
 * visible, and would show through: it does as what is around it instead.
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
  [style*="visibility: initial"] { visibility: inherit !important; }`
  document.head.append(styles)
}
