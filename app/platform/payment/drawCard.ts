/**
 * Paints a rounded card on a canvas that stays out of the page; a brand without a colour here gets
 * a fallback.
 */
const COLORS: Record<string, string> = { visa: "#1a3a8f", mastercard: "#c2410c" }

/** A card with its brand's name, as a PNG in base64. */
export const drawCard = (brand: string) => {
  const canvas = document.createElement("canvas")
  canvas.width = 150
  canvas.height = 96
  const context = canvas.getContext("2d")!
  context.fillStyle = COLORS[brand] ?? "#4a5568"
  context.roundRect(0, 0, canvas.width, canvas.height, 14)
  context.fill()
  context.fillStyle = "white"
  context.font = "bold 25px sans-serif"
  context.textAlign = "center"
  context.textBaseline = "middle"
  // The last argument squeezes long names into 134 pixels.
  context.fillText(brand.toUpperCase(), canvas.width / 2, canvas.height / 2, canvas.width - 16)
  // PaymentOption's image is bare base64, without the data URL's prefix.
  return canvas.toDataURL("image/png").replace("data:image/png;base64,", "")
}
