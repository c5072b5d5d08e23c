// Screens and tabs that others cover aren't displayed, and lists without a size forget where they were scrolled to.
// These keep their layout, at no more cost: the browser doesn't draw them.
const coveredScreens = document.createElement("style")
coveredScreens.textContent = `[aria-hidden="true"][style*="display: none"] {
  display: flex !important;
  visibility: hidden;
  content-visibility: hidden;
}`
document.head.append(coveredScreens)
