const valueOf = (ratio: string) => {
  const [long = 0, short = 1] = ratio.split(":").map(Number)
  return long / short
}

type Size = { width: number; height: number }

/** The preview that covers the screen without distortion and loses least at the sides. */
export const choosePreview = (supportedRatios: string[], screen: Size) => {
  const screenRatio = screen.height / screen.width
  const distanceOf = (ratio: string) => Math.abs(screenRatio - valueOf(ratio))
  const ratio = supportedRatios.reduce(
    (chosen, next) => (valueOf(next) < screenRatio && distanceOf(next) < distanceOf(chosen) ? next : chosen),
    "4:3",
  )
  const width = screen.height / valueOf(ratio)
  return { ratio, width, horizontalOffset: (width - screen.width) / 2 }
}
