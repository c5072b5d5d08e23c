/*
 * Adds the map's style rules to the page as a side effect of being imported, and exports nothing.
 * `loadLeaflet` waits for it together with the library, so the rules are in place before a map is
 * made. A module runs once, so the page gets a single sheet however many maps it shows, with the
 * theme's colours as they were at that moment.
 */
import { colors } from "@/theme/ThemeIndex"

// What the library needs of its own style sheet for the parts that are used here.
const sheet = document.createElement("style")
// Panes stack by z-index: background 100, streets 200, shapes 400, markers 600, controls 1000. The
// rule that gives 100 names the tile pane too, so the one raising it to 200 must stay below.
// Likewise `.leaflet-tile-loaded` must follow `.leaflet-tile`, or loaded tiles would remain
// hidden. Leaflet derives `leaflet-background-pane` from the pane's name in `drawBackground`,
// where `map-place` is set as well; a new name there needs one here.
sheet.textContent = `
.leaflet-container { height: 100%; overflow: hidden; outline-offset: -4px; }
.leaflet-container:focus-visible { outline: 2px solid ${colors.accentSecondary} !important; box-shadow: none !important; }
.leaflet-pane, .leaflet-pane > svg, .leaflet-pane > canvas, .leaflet-layer, .leaflet-tile,
.leaflet-tile-container, .leaflet-marker-icon, .leaflet-zoom-box { position: absolute; left: 0; top: 0; }
.leaflet-pane > svg { max-width: none; max-height: none; pointer-events: none; }
.leaflet-background-pane, .leaflet-tile-pane { z-index: 100; pointer-events: none; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-overlay-pane { z-index: 400; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-zoom-box { z-index: 800; width: 0; height: 0; border: 2px dotted ${colors.accentSecondary}; }
.leaflet-touch-zoom { touch-action: pan-x pan-y; }
.leaflet-touch-drag { touch-action: pinch-zoom; }
.leaflet-touch-drag.leaflet-touch-zoom { touch-action: none; }
.leaflet-container img.leaflet-tile { max-width: none; mix-blend-mode: plus-lighter; }
.leaflet-tile { visibility: hidden; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-marker-icon, .leaflet-tile { user-select: none; -webkit-user-select: none; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden; }
.map-place span { position: absolute; transform: translate(-50%, 50%); color: #8A9494; font: 12px RobotoFlex-Body, sans-serif; }
.leaflet-interactive { cursor: pointer; pointer-events: auto; }
.leaflet-grab { cursor: grab; }
.leaflet-dragging .leaflet-grab, .leaflet-dragging .leaflet-interactive { cursor: grabbing; }
.leaflet-bottom { position: absolute; bottom: 0; z-index: 1000; pointer-events: none; }
.leaflet-right { right: 0; }
.leaflet-control { pointer-events: auto; }
.leaflet-control-attribution { padding: 0 5px; background: #FFFFFFCC; font: 10px/16px RobotoFlex-Body, sans-serif; }
.leaflet-control-attribution, .leaflet-control-attribution a { color: ${colors.textPrimary}; text-decoration: none; }
`
// At the end of the head, these rules win over equally specific ones that already stand there.
document.head.append(sheet)
