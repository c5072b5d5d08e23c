import { useState } from "react"

import { generateUid } from "./generateUid"

/** One id for the component's lifetime. */
export const useUid = () => useState(() => generateUid())[0]
