/** In browsers, the roles "alert" and "status" do it. */
export const announce = (_text: string) => {}
