type Props = {url: string; target: string; onSent: (fields: Record<string, string>) => void}

/** Browsers don't let an app read another site's forms. */
export const FormPage = (_props: Props) => null
