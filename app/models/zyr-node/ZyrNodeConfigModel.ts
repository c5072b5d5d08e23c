import { types } from "mobx-state-tree"

/** How students of a node count their study time. */
const SegmentationTypeModel = types.enumeration("SegmentationType", ["semester", "year"])

export const ZyrNodeConfigModel = types.model("ZyrNodeConfig", {
  careerEnabled: types.boolean,
  segmentationType: SegmentationTypeModel,
})
