import { withPagination } from "./withPagination"

type Views<Name extends string> = Record<`${Name}CurrentOffset` | `${Name}OffsetIncrement`, number>
type Actions<Name extends string> = Record<`${Name}FlipPage`, (received: number) => void>

/** The pager of one list of a node that has several. Its members begin with the list's name. */
export const withNamedPagination =
  <Name extends string>(name: Name, offsetIncrement: number) =>
  () => {
    const { views, actions } = withPagination({ offsetIncrement })()
    return {
      views: {
        get [`${name}CurrentOffset`]() {
          return views.currentOffset
        },
        get [`${name}OffsetIncrement`]() {
          return views.offsetIncrement
        },
      } as Views<Name>,
      actions: { [`${name}FlipPage`]: (received: number) => actions.flipPage(received) } as Actions<Name>,
    }
  }
