/**
 * Types an imported .webm file as the string of its address.
 */
declare module "*.webm" {
  const address: string
  export default address
}
