/** The code that finds QR codes in a picture. */
export const loadQrReader = async () => (await import("jsqr")).default
