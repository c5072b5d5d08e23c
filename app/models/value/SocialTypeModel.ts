/*
 * Lets a model field hold only values from `socialTypes`, copied here into a mutable array.
 */
import { types } from "mobx-state-tree"

import { socialTypes } from "./socialType"

export const SocialTypeModel = types.enumeration("SocialType", [...socialTypes])
