export const startAttribution = async () => {}
export const logAttribution = async (_name: string, _params: Record<string, unknown>) => {}
