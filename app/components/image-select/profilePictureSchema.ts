/*
 * Builds the image schema with a limit of 5 megabytes.
 */
import { getImageSchema } from "./getImageSchema"

export const getProfilePictureSchema = () => getImageSchema(5)
