import { yupResolver } from "@hookform/resolvers/yup"
import type { FieldValues, Resolver } from "react-hook-form"
import type { AnyObjectSchema, ISchema } from "yup"

/** Checks a form by a schema whose own type says less than the form's, or something else. */
export const resolverOf = <Fields extends FieldValues, Context = unknown, Values = Fields>(
  schema: ISchema<unknown>,
) => yupResolver(schema as AnyObjectSchema) as unknown as Resolver<Fields, Context, Values>
