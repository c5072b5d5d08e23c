/** The survey that rates the app itself. */
export const APP_SURVEY_KEY = "e2652035-3156-4ddd-89d5-e0f80da8d456"

export const USER_SURVEY_RATING_TYPE = "rating"
export const USER_SURVEY_BINARY_TYPE = "binary"
