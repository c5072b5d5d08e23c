import type { SpecType } from "./readNativeSpecs"

const KINDS: Record<string, string> = {
  StringTypeAnnotation: "string",
  NumberTypeAnnotation: "number",
  DoubleTypeAnnotation: "number",
  FloatTypeAnnotation: "number",
  Int32TypeAnnotation: "number",
  BooleanTypeAnnotation: "boolean",
  FunctionTypeAnnotation: "function",
  ObjectTypeAnnotation: "object",
  GenericObjectTypeAnnotation: "object",
  ArrayTypeAnnotation: "array",
}

/** The kind of values that a type of a spec stands for. Nothing, where there may be several. */
export const kindOfType = ({ type }: SpecType) => KINDS[type]
