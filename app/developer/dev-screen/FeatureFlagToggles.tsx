import { useState } from "react"
import { DetailGroup, LabeledCheckbox } from "@/components/ComponentsIndex"
import { type FeatureFlag, featureFlags } from "@/config/featureFlags"

const FeatureFlagToggle = ({ featureFlag }: { featureFlag: FeatureFlag }) => {
  const [isOn, setIsOn] = useState(__FLAGS__[featureFlag])
  const toggle = (value: boolean) => {
    globalThis.__FLAGS__[featureFlag] = value
    setIsOn(value)
  }
  return <LabeledCheckbox label={featureFlag} value={isOn} onValueChange={toggle} />
}

/** They hold until the flags are next fetched. Screens notice when they are next drawn. */
export const FeatureFlagToggles = () => (
  <DetailGroup title="Toggle feature flags">
    {featureFlags.map((flag) => (
      <FeatureFlagToggle key={flag} featureFlag={flag} />
    ))}
  </DetailGroup>
)
