/*
 * Makes a store reject a status that AuthStatus doesn't list.
 */
import { types } from "mobx-state-tree"

import { AuthStatus } from "./AuthStatus"

export const AuthStatusModel = types.enumeration("AuthStatus", Object.values(AuthStatus))
