/*
 * Goes on from the place of study once the selection has reached an end node. From step 1,
 * students go to index 1, the academics, and others to index 3, the personal details; `goBack` in
 * `SetPersonalDetails` makes the same jump the other way.
 */
import { observer } from "mobx-react-lite"
import { LinearTransition } from "react-native-reanimated"
import { AnimatedBox, Button } from "@/components/ComponentsIndex"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { StepProps } from "../pager/StepProps"

/**
 * Made once for the module, so that renders share one transition; it animates the button when
 * selects appear above it.
 */
const layout = detailSectionTransition(LinearTransition)

/** People who aren't students have neither academics nor subject areas, and skip these pages. */
export const SetZyrNodeNextButton = observer(({ scroll, step }: StepProps) => {
  const { reachedEndNode, hasSelectedNonStudentZyrNode } = useStores().onboardingStore
  return (
    <AnimatedBox layout={layout}>
      <Button
        tx="button.next"
        disabled={!reachedEndNode}
        onPress={() => (hasSelectedNonStudentZyrNode ? scroll(step + 2, false) : scroll(step))}
      />
    </AnimatedBox>
  )
})
