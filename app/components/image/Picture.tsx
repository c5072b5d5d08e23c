/** Phones draw pictures with the image library as it is. */
export { Image as Picture } from "expo-image"
