// A picture may report twice that it has loaded, as React sets its address again once it stands on the page.
// The image library takes the second report for that of another picture, and fades all out for good.
const style = document.createElement("style")
style.textContent =
  "[data-expoimage]:not(:has(.transitioning)) > :last-child > .cross-dissolve-end { opacity: 1 }"
document.head.append(style)
