import { decode } from "blurhash"

/** Enough for a blur: browsers smooth what they enlarge. */
const SIZE = 16
const HEADER_SIZE = 54
const BITS_PER_PIXEL = 24

const urls = new Map<string, string>()

/** A bitmap file. Its rows go from the bottom up, and its pixels from blue to red. */
const createBitmap = (pixels: Uint8ClampedArray) => {
  const bitmap = new DataView(new ArrayBuffer(HEADER_SIZE + SIZE * SIZE * 3))
  bitmap.setUint16(0, 0x424d) // "BM"
  bitmap.setUint32(2, bitmap.byteLength, true)
  bitmap.setUint32(10, HEADER_SIZE, true)
  bitmap.setUint32(14, 40, true) // The length of what follows in the header
  bitmap.setInt32(18, SIZE, true)
  bitmap.setInt32(22, SIZE, true)
  bitmap.setUint16(26, 1, true)
  bitmap.setUint16(28, BITS_PER_PIXEL, true)
  for (let y = 0; y < SIZE; y++)
    for (let x = 0; x < SIZE; x++)
      for (let color = 0; color < 3; color++)
        bitmap.setUint8(
          HEADER_SIZE + ((SIZE - 1 - y) * SIZE + x) * 3 + 2 - color,
          pixels[(y * SIZE + x) * 4 + color]!,
        )
  return new Uint8Array(bitmap.buffer)
}

/** The address of a picture that shows a blur hash. */
export const getBlurUrl = (blurhash: string) => {
  let url = urls.get(blurhash)
  if (!url) {
    url = `data:image/bmp;base64,${btoa(String.fromCharCode(...createBitmap(decode(blurhash, SIZE, SIZE))))}`
    urls.set(blurhash, url)
  }
  return url
}
