/*
 * Lists the sexes an account can hold; other strings fail the type.
 */
import { types } from "mobx-state-tree"

export const SexModel = types.enumeration("Sex", ["male", "female", "other"])
