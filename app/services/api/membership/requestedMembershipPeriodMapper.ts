/*
 * Gives a membership period that is on sale the app's shape, with `alreadyOwned` fixed at false
 * and `status` at "selling".
 */
import { nullableDateMapper } from "../nullableDateMapper"
import type { DepartmentCurrency } from "./membershipPeriodMapper"

export type RequestedMembershipPeriodDto = {
  membershipPeriodKey: string
  discount: number
  discountKey: string | null
  discountType: "membership" | null
  listPrice: number
  membershipPeriodName: string
  price: number
  validFrom?: number | null
  validTo?: number | null
}

/**
 * The currency comes first, so one call prepares a mapper that can serve several periods. A
 * `validTo` that is missing, null or 0 makes the period a lifetime one and is itself mapped to
 * null.
 */
export const requestedMembershipPeriodMapper =
  (currency: DepartmentCurrency | null) => (dto: RequestedMembershipPeriodDto) =>
    ({
      key: dto.membershipPeriodKey,
      alreadyOwned: false,
      departmentCurrency: currency,
      discount: dto.discount,
      discountKey: dto.discountKey,
      discountType: dto.discountType,
      isLifetime: !dto.validTo,
      listPrice: dto.listPrice,
      name: dto.membershipPeriodName,
      price: dto.price,
      status: "selling",
      validFrom: nullableDateMapper(dto.validFrom),
      validTo: nullableDateMapper(dto.validTo),
    }) as const
