import type { IStateTreeNode } from "mobx-state-tree"

import type { RequestFunction } from "@/services/api/ApiIndex"

import { asyncAction, type Flow } from "./asyncAction"
import type { Environment } from "./Environment"
import { type Good, runRequest } from "./runRequest"
import type { OperationState } from "./status"

type SearchableStore<Name extends string> = IStateTreeNode &
  OperationState<Name> & { readonly env: Environment; clearSearchResult: () => void }

/** A store's search on the server. `onOk` takes in what was found; an empty text finds nothing. */
export const createSearch = <Name extends string, Result extends { kind: string }>(
  self: SearchableStore<Name>,
  name: Name,
  request: (params: { searchString: string }) => RequestFunction<Result>,
  onOk: (result: Good<Result>) => void,
) => {
  let latestSearch = ""
  return asyncAction(self, function* (searchString: string): Flow {
    latestSearch = searchString
    if (!searchString) return self.clearSearchResult()

    yield* runRequest(self, name, request({ searchString }), (result) => {
      // The replies to a quick typist may overtake each other.
      if (searchString === latestSearch) onOk(result)
    })
  })
}
