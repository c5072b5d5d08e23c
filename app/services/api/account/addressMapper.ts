export type AddressDto = { address: string | null; latitude: number | null; longitude: number | null }

export const addressMapper = ({ address, latitude, longitude }: AddressDto) => ({
  address,
  // A place at zero degrees is one that nobody has filled in.
  coordinates: latitude && longitude ? { latitude, longitude } : null,
})
