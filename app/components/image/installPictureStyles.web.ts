/**
 * A picture may report twice that it has loaded, as React sets its address again once it stands on the page. The
 * image library takes the second report for that of another picture, and fades all out for good.
 */
export const installPictureStyles = () => {
  const styles = document.createElement("style")
  styles.textContent =
    "[data-expoimage]:not(:has(.transitioning)) > :last-child > .cross-dissolve-end { opacity: 1 }"
  document.head.append(styles)
}
