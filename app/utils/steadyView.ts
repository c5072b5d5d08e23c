/**
 * Phones draw no view of its own for one that only arranges others. Were it to become one with a property that comes and
 * goes, all that it holds would leave the screen for a moment: a field would lose its focus, an Android map its markers.
 */
export const steadyView = { collapsable: false }
