declare module "*.png" {
  /** A picture shipped with the app, as the image components take it. */
  const picture: number
  export default picture
}

declare module "*.jpg" {
  /** A picture shipped with the app, as the image components take it. */
  const picture: number
  export default picture
}

declare module "*.mp3" {
  /** A sound shipped with the app: its number on phones, its address in browsers. */
  const sound: number | string
  export default sound
}

declare module "*.wav" {
  /** A sound shipped with the app: its number on phones, its address in browsers. */
  const sound: number | string
  export default sound
}
