type Schema = Record<string, unknown>

/** A JSON object in which every named property must be there. */
export const object = (properties: Record<string, Schema>): Schema => ({
  type: "object",
  required: Object.keys(properties),
  properties,
})

/** A JSON object of which the sender may leave out any property, but send no other. */
export const partial = (properties: Record<string, Schema>): Schema => ({
  type: "object",
  properties,
  additionalProperties: false,
})

export const text: Schema = { type: "string", minLength: 1 }
export const anyText: Schema = { type: "string" }
export const flag: Schema = { type: "boolean" }
export const list = (items: Schema): Schema => ({ type: "array", items })
export const oneOf = (...values: unknown[]): Schema => ({ enum: values })
export const orNull = (schema: Schema): Schema => ({ anyOf: [schema, { type: "null" }] })
export const wholeNumber = (minimum: number, maximum: number): Schema => ({
  type: "integer",
  minimum,
  maximum,
})
