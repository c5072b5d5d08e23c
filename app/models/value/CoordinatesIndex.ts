export { type CoordinatesDto, coordinatesMapper } from "@/services/api/value/coordinatesMapper"
export { CoordinatesModel } from "./CoordinatesModel"
