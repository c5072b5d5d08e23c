/** Phones have no history beside the pages that are open. */
export const closeFirst = <Next>(_state: object, next: Next, _action: object): Next => next
