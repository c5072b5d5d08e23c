export { type CoordinatesDto, coordinatesMapper } from "@/services/api/shared/coordinatesMapper"
export { CoordinatesModel } from "./CoordinatesModel"
