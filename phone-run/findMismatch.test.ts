/*
 * Tries findMismatch on small handmade types: each row has a type, a value and a piece of the
 * expected message, or undefined where the value fits.
 */
import { findMismatch } from "./findMismatch"

const text = { type: "StringTypeAnnotation" }
const card = {
  type: "ObjectTypeAnnotation",
  properties: [
    { name: "digits", typeAnnotation: text },
    { name: "name", optional: true, typeAnnotation: text },
  ],
}
const aliases = { Card: card }
const cards = { type: "ArrayTypeAnnotation", elementType: { type: "TypeAliasTypeAnnotation", name: "Card" } }
/**
 * It lists no properties, so whatever it holds only has to be plain data, at any depth.
 */
const anyObject = { type: "GenericObjectTypeAnnotation" }
const perhapsNumber = { type: "NullableTypeAnnotation", typeAnnotation: { type: "DoubleTypeAnnotation" } }

test.each([
  [cards, [{ digits: "4242" }, { digits: "1111", name: "Ada" }], undefined],
  [cards, [{ digits: "4242" }, { name: "Ada" }], "it[1].digits is undefined"],
  [cards, [{ digits: "4242", name: null }], "it[0].name is null"],
  [perhapsNumber, null, undefined],
  [perhapsNumber, NaN, "it is number NaN"],
  [perhapsNumber, "1", "it is string 1"],
  [anyObject, { nested: [{ onClose: () => {} }] }, "it.nested[0].onClose is function"],
])("checks what native code of the type %j is given: %j", (type, value, mismatch) => {
  const found = findMismatch(type, value, aliases, "it")
  // For a row with undefined, && passes that on, and nothing may be found. Other rows compare only
  // a part of the message, so its ending can change freely.
  expect(found).toEqual(mismatch && expect.stringContaining(mismatch))
})
