/*
 * Turns a department from the server into the app's form: departmentKey becomes key, which is
 * required like the name, while the logo may be missing or null.
 */
import { requiredText } from "../requiredText"
import { type ImageDto, imageSourceMapper } from "../value/imageSourceMapper"

export type SlimDepartmentDto = { departmentKey: string; logo?: ImageDto | null; name: string }

export const slimDepartmentMapper = ({ departmentKey, logo, name }: SlimDepartmentDto) => ({
  key: requiredText(departmentKey, "departmentKey"),
  logo: imageSourceMapper(logo),
  name: requiredText(name, "name"),
})
