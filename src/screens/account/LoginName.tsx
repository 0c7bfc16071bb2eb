import { Body2, type TypographyProps } from '@/components/text/Typography';

/** A login inside a translated sentence. */
export const LoginName = (props: TypographyProps) => <Body2 weight="bold" {...props} />;
