import { useCountdown } from "@/hooks/countdown/useCountdown"

/** The time that is left until the student may redeem the offer again. */
export const OfferConsumableETA = ({ consumableAt }: { consumableAt: Date }) => useCountdown(consumableAt)
