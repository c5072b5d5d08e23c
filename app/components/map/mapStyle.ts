/*
 * Lists style rules for the map in the form Google Maps reads: each names a feature and a part of
 * it, and the stylers to apply. Where rules overlap the later one wins, so a broad rule stands
 * before the narrower ones for the same feature. Points of interest, transit and road icons are
 * hidden, while roads lose their colour and become lighter.
 */
import type { MapStyleElement } from "@/platform/map/contract"

const visible = { visibility: "on" }
const hidden = { visibility: "off" }

/** Quiet colours, so that markers stand out. */
export const mapStyle: MapStyleElement[] = [
  { featureType: "administrative", elementType: "all", stylers: [visible] },
  { featureType: "administrative", elementType: "geometry", stylers: [visible] },
  { featureType: "administrative", elementType: "labels.text", stylers: [visible] },
  { featureType: "administrative", elementType: "labels.text.fill", stylers: [{ color: "#AAAAAA" }] },
  { featureType: "landscape", elementType: "all", stylers: [{ color: "#FAFAFA" }] },
  { featureType: "landscape.man_made", elementType: "all", stylers: [{ color: "#F1F1F1" }] },
  { featureType: "poi", elementType: "all", stylers: [hidden] },
  { featureType: "road", elementType: "all", stylers: [{ saturation: -100 }, { lightness: 45 }] },
  { featureType: "road", elementType: "labels.text.fill", stylers: [{ color: "#CDCDCD" }] },
  { featureType: "road", elementType: "labels.icon", stylers: [hidden] },
  { featureType: "road.arterial", elementType: "labels.icon", stylers: [hidden] },
  { featureType: "transit", elementType: "all", stylers: [hidden] },
  { featureType: "water", elementType: "all", stylers: [{ color: "#C9E4E4" }, visible] },
]
