import { Api } from "@/services/api/ApiIndex"

import { LoggerServiceModel } from "./LoggerServiceModel"

/** Has an `Api` of its own: the app's other requests don't suffer when the server has too many records. */
export const loggerService = LoggerServiceModel.create({}, { api: new Api() })
