declare module "*.png" {
  /** A picture shipped with the app, as the image components take it. */
  const picture: number
  export default picture
}

declare module "*.mp3" {
  const sound: number
  export default sound
}
