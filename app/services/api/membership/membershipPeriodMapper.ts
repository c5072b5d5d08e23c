/*
 * Maps a period that can be bought, with its sale dates as milliseconds and the currency of its
 * department. The status is worked out from the clock at mapping time and stored, so it doesn't
 * change by itself when a sale opens or closes.
 */
import type { DepartmentDto } from "../department/departmentMapper"
import { nullableDateMapper } from "../nullableDateMapper"

type DateDto = number | string
export type DepartmentCurrency = NonNullable<DepartmentDto["currency"]>

export type MembershipPeriodDto = {
  membershipPeriodKey: string
  alreadyOwned: boolean
  listPrice: number
  name: string
  saleStart: DateDto
  saleEnd: DateDto
  validFrom: DateDto | null
  validTo: DateDto | null
}

/**
 * Both ends count as selling. The end is tested first, so a sale that ended in June is expired
 * even if its start lies in July.
 */
const getSaleStatus = (saleStart: number, saleEnd: number) => {
  const now = Date.now()
  if (saleEnd < now) return "expired"
  return saleStart > now ? "pending" : "selling"
}

export const membershipPeriodMapper = (currency: DepartmentCurrency | null) => (dto: MembershipPeriodDto) => {
  const saleStart = new Date(dto.saleStart).getTime()
  const saleEnd = new Date(dto.saleEnd).getTime()
  return {
    key: dto.membershipPeriodKey,
    alreadyOwned: dto.alreadyOwned,
    departmentCurrency: currency,
    isLifetime: !dto.validTo,
    listPrice: dto.listPrice,
    name: dto.name,
    saleStart,
    saleEnd,
    status: getSaleStatus(saleStart, saleEnd),
    validFrom: nullableDateMapper(dto.validFrom),
    validTo: nullableDateMapper(dto.validTo),
  } as const
}
