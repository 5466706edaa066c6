/** Properties for a control, with which a keyboard's menu key opens what else can be done with it. The phone has none. */
export type OnMenuKey = (open: () => void) => object;
